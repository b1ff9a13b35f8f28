/**
 * Picks friends from a list and sends each of them the same request, such as asking for a life. The network shows one
 * box at a time: the next friend's opens when the previous one has been closed. Friends who are done turn grey.
 */
import { EditBox, Node, ScrollView, Sprite } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { CheckboxWithLabel } from '../../components/buttons/check_boxes';
import { Label } from '../../components/label';
import { positions } from '../../layout/positions';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import type { RequestKey } from '../../platform/services/requests';
import { services } from '../../platform/services/services';
import { showTypingElement } from '../../preloader/host_window';
import { sendRequest } from '../../transport/friends/send_request';
import type { UserId } from '../../transport/server/answers';
import { endpoints } from '../../transport/server/endpoints';
import { Dialog } from '../dialog';

type Friend = readonly [id: UserId, name: string];

const tabRoom = 260;
const searchFontSize = 27;
const heartGap = 10;
/** The width of a column, for a friend's box and name. */
const friendRoom = 400;
const sentOpacity = 100;

export class AskFriendsDialog extends Dialog {
  /** The minimum size of the list. */
  readonly sliderFriendsList = 8;
  /** Everybody who can still be asked. */
  friendListData: Friend[] = [];
  readonly sentFriends = new Set<UserId>();
  /** Those still to be asked, starting with the one whose box is open. */
  selectedFriends: UserId[] = [];
  /** Whether friends added to the list are selected. */
  selectAll = true;
  searchFilter = '';
  readonly scrollView: ScrollView;
  readonly selectAllButton: CheckboxWithLabel;
  /** The friends in the list. */
  private readonly boxes = new Map<UserId, CheckboxWithLabel>();

  constructor(readonly appRequestType: RequestKey) {
    super();
    this.createMainBox(Dialog.sizes.medium);
    this.addCaption(t(`ask_friends.${appRequestType}.title`));

    const selector = this.put(new Node(), positions.askFriendsSelector);
    const list = this.put(new Sprite('tabs_bg.png'), positions.askFriendsTabBg, selector);
    const tab = this.put(new Sprite('tab_active.png'), () => positions.askFriendsTabs(0), selector);
    const tabText = this.createText(t('ask_friends.tabs.game'), Label.sizes.small);
    this.put(tabText, { at: positions.askFriendsTabLabel, room: tabRoom }, tab);
    this.createSearch(selector);

    const { width, height } = positions.askFriendsScrollSize();
    this.scrollView = this.put(
      new ScrollView(width, height, { bounce: true }),
      positions.askFriendsFriendList,
      list,
    );
    this.selectAllButton = this.put(
      new CheckboxWithLabel(t('ask_friends.select_all')),
      positions.askFriendsSelectAllButton,
      selector,
    );
    this.selectAllButton.name = 'selectAll';
    this.selectAllButton.addEventListener((_box, isSelected) => this.tickAll(isSelected));
    this.put(this.createSendButton(), positions.askFriendsSendButton);
    this.addCloseButton();
    this.displayDialog();
  }

  override trackOpenDialog(): void {
    services.analytics.logScreen(`/${this.decamelcase(this.className)}/${this.appRequestType}/open`);
  }

  override onEnter(): void {
    super.onEnter();
    if (!Integration.isNative) showTypingElement(true);
    services.requestLoader.showWithDelay();
    endpoints.loadFriendsForAppRequests(this.appRequestType, (end) => {
      services.requestLoader.hide();
      this.friendListData = 'answer' in end ? [...(end.answer.friends ?? [])] : [];
      this.fillList(this.friendListData);
    });
  }

  override onExit(): void {
    if (!Integration.isNative) showTypingElement(false);
    super.onExit();
  }

  // ---- the list

  private fillList(friends: readonly Friend[]): void {
    const { scrollView, boxes, sliderFriendsList } = this;
    const inRows = friends.length + (friends.length % 2);
    const height = Math.max(inRows, sliderFriendsList) * positions.askFriendsFriendHeight();
    scrollView.inner.removeAllChildren();
    boxes.clear();
    for (const [index, friend] of friends.entries()) {
      const entry = this.createFriend(friend);
      entry.position = positions.askFriendsFriend(index, height);
      scrollView.inner.addChild(entry);
    }
    scrollView.setInnerSize(scrollView.width, height);
  }

  private createFriend([id, name]: Friend): Node {
    const entry = new Node();
    entry.name = `friend_${id}`;
    const box = new CheckboxWithLabel(name, { fontSize: Label.sizes.small, room: friendRoom });
    box.name = 'selectButton';
    box.position = positions.askFriendsSelectButton();
    box.setSelected(this.selectAll);
    box.addEventListener((_box, isSelected) => this.friendTicked(isSelected));
    entry.addChild(box);
    this.boxes.set(id, box);
    return entry;
  }

  private tickAll(isSelected: boolean): void {
    this.selectAll = isSelected;
    for (const box of this.boxes.values()) box.setSelected(isSelected);
  }

  private friendTicked(isSelected: boolean): void {
    const areAll = [...this.boxes.values()].every((box) => box.isSelected);
    if (isSelected && !areAll) return;
    this.selectAll = isSelected;
    this.selectAllButton.setSelected(isSelected);
  }

  // ---- searching

  private createSearch(selector: Node): void {
    const back = this.put(new Sprite('search.png'), positions.askFriendsSearchBg, selector);
    const { width, height } = positions.askFriendsSearchFieldSize();
    const placeholder = t('ask_friends.search_placeholder');
    const field = new EditBox(width, height, { fontSize: searchFontSize, color: 0x000000, placeholder });
    field.delegate = { editBoxTextChanged: (_field, text) => this.search(text) };
    this.put(field, positions.askFriendsSearchField, back);
  }

  private search(text: string): void {
    // The search hasn't changed: keep the selection.
    if (text === '' && this.searchFilter === '') return;
    this.searchFilter = text.toLowerCase();
    this.fillList(
      this.friendListData.filter(([, name]) => name.trim().toLowerCase().includes(this.searchFilter)),
    );
  }

  // ---- sending

  private createSendButton(): Button {
    const button = new Button().setColor(Button.colors.blue).setName('send');
    button.setAnchor(1, 0.5);
    const text = new Label(t('ask_friends.send'), button.fontSize);
    const heart = this.appRequestType === 'invite' ? [] : [new Sprite('live.png')];
    return button.setComplexLabel([text, ...heart], heartGap).addClickEventListener(() => void this.send());
  }

  /**
   * Some networks don't report that a box was closed; the player then presses again. Whoever was asked last is first
   * again, and the outcome of an earlier box still counts for the friend it was for.
   */
  private async send(): Promise<void> {
    const [asked] = this.selectedFriends;
    const ticked = [...this.boxes.keys()].filter((id) => this.boxes.get(id)?.isSelected);
    const queue = ticked
      .filter((id) => !this.sentFriends.has(id))
      .toSorted((a, b) => Number(b === asked) - Number(a === asked));
    this.selectedFriends = queue;
    const key = this.appRequestType;
    while (queue === this.selectedFriends && !this.isClosed) {
      const [receiver] = queue;
      if (receiver === undefined) return;
      const end = await sendRequest({ receiver, key, source: `ask_friends_dialog_${key}` });
      if (end === 'failed') return;
      queue.shift();
      this.markSent(receiver);
    }
  }

  private markSent(id: UserId): void {
    this.sentFriends.add(id);
    this.friendListData = this.friendListData.filter(([other]) => other !== id);
    const box = this.boxes.get(id);
    box?.setEnabled(false);
    if (box) box.opacity = sentOpacity;
  }
}
