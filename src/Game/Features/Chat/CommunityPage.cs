using System.Globalization;
using Game.Lobby.Menus;
using Game.Services;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Chats;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Chat;

/// <summary>The chat: what was said, a line to write, and the channels, which slide in from the left.</summary>
public sealed class CommunityPage : Page<CommunityContent>
{
    private const string Music = "BGM_Territory";
    private const float SlideSeconds = 0.24f, SecondsBetweenLooks = 300;

    [Bind] private LobbyBottomMenu _bottomMenu;
    [Bind] private Transform _rtAboveMenu;
    [Bind] private GameObject _goBack;
    [Bind] private Transform _rtTargetMove;
    [Bind] private Transform _rtChattingList;
    [Bind] private GameObject _btnBGCloseChannelList;
    [Bind] private ListView _lsChannelList;
    [Bind] private ListView _lsMessageList;
    [Bind] private GameObject _goEmpty;
    [Bind] private Text _txtChannel;
    [Bind] private GameObject _btnChannel;
    [Bind] private InputField _chatInputField;
    [Bind] private GameObject _goActiveSend;
    [Bind] private GameObject _goDeactiveSend;

    private float _menuHeight;
    private string _shownChannel = "";
    private DelayedCall? _countdown;
    private bool _listIsOpen;

    /// <summary>Whether the list was pulled beyond its first message and not let go yet.</summary>
    private bool _wantsOlder;

    /// <summary>Older messages on their way.</summary>
    private Task _reading = Task.CompletedTask;

    public override PageId GetId() => PageId.Community;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        CloseChannels();
        _shownChannel = "";
        UpdateView();
        UpdateInput();
        SoundManager.Play_BGM(Music);
    }

    /// <summary>Shows everything anew, the newest message last. Who reads further up goes on there.</summary>
    public void UpdateView()
    {
        if (_content == null) return;
        _bottomMenu.GameObject.SetActive(_content.IsLobby);

        // Without the town's bar one writes at the edge of the screen.
        _rtAboveMenu.OffsetMin = new(0, _content.IsLobby ? _menuHeight : 0);
        _goBack.SetActive(!_content.IsLobby);
        _btnChannel.SetActive(_content.IsLocalChannel);
        _txtChannel.Value = _content.GetChannelName();
        _goEmpty.SetActive(_content.ChatMessages.Count == 0);
        _lsChannelList.Init<ChatChannelListItem>(_content.ChatChannels.Count, UpdateChannel);
        _lsChannelList.Refill();
        bool staysHere = _shownChannel == _content.CurrentChannelId && _lsMessageList.EndRow < _lsMessageList.Count;
        _shownChannel = _content.CurrentChannelId;
        _lsMessageList.Init<ChatMessageListItem>(_content.ChatMessages.Count, UpdateMessage);
        if (staysHere) _lsMessageList.Refresh();
        else _lsMessageList.RefillFromEnd();
    }

    /// <summary>Older messages have come: the view stays at this one.</summary>
    public void InsertUpdateChatMessageView(int offset)
    {
        if (_content == null) return;
        _lsMessageList.Init<ChatMessageListItem>(_content.ChatMessages.Count, UpdateMessage);
        _lsMessageList.Refill(offset);
    }

    public void CloseChannels() => Slide(false);

    /// <summary>Who leaves the guild's rooms alone comes back to what was said there.</summary>
    public override void Release(PageId nextPageID)
    {
        base.Release(nextPageID);
        var chat = GameService.Instance.ChatManager;
        if (nextPageID is PageId.Guild or PageId.GuildWar) chat.RemoveLocalChatMessage();
        else chat.RemoveAllChatMessage();
    }

    protected override void OnCreated() => _menuHeight = _rtAboveMenu.OffsetMin.Y;

    protected override void OnStarted()
    {
        _chatInputField.Placeholder = LocalText.GetString("Chatting_Text_Box_Send_Message");
        _chatInputField.Changed += _ => UpdateInput();
        _chatInputField.Composed += _ => UpdateInput();
        _chatInputField.Submitted += _ => OnClick_Send();
        _lsMessageList.Dragged += _ => _wantsOlder |= _lsMessageList.Beyond.Y < 0;
        _lsMessageList.DragEnded += _ =>
        {
            if (_wantsOlder) ReadOlder();
            _wantsOlder = false;
        };
        _lsMessageList.TurnedBeforeStart += ReadOlder;
    }

    protected override void OnShown() => AwaitNextLook();

    protected override void OnHidden() => CancelCalls();

    protected override void GoBack()
    {
        var lobby = GameService.Instance.SceneController.LobbyScene;
        if (_content != null && _content.IsLobby && lobby != null) lobby.OnSelectCampaign(true);
        else base.GoBack();
    }

    /// <summary>Rows tell how long ago something was said, and which day it is.</summary>
    private void AwaitNextLook()
    {
        var now = UIUtils.GetDateTimeByMilliseconds(Util.GetCurrentTimeStampMilliseconds());
        CallLater(MathF.Min(SecondsBetweenLooks, (float)(now.Date.AddDays(1) - now).TotalSeconds), () =>
        {
            _lsMessageList.Refresh();
            AwaitNextLook();
        });
    }

    private void UpdateChannel(ChatChannelListItem row, int index)
    {
        if (_content == null || index >= _content.ChatChannels.Count) return;
        var data = _content.ChatChannels[index];
        row.GetLastMessage = _content.GetLastMessage;
        row.UpdateView(data.ChannelId == _content.CurrentChannelId, data);
        row.ClickEvent = _ => _content.SelectChanel(index);
    }

    private void UpdateMessage(ChatMessageListItem row, int index)
    {
        if (_content == null || index >= _content.ChatMessages.Count) return;
        var data = _content.ChatMessages[index];
        row.UpdateView(data);
        bool isFirstOfDay = index == 0 || _content.ChatMessages[index - 1].RecieveAt.Date != data.RecieveAt.Date;
        bool isToday = data.RecieveAt.Date == UIUtils.GetDateTimeByMilliseconds(Util.GetCurrentTimeStampMilliseconds()).Date;
        row.SetActiveTimeInfo(data, isFirstOfDay, data.Type != ChatMessageListItem.MessageType.SYSTEM && isToday && _content.IsOverTimeByLastMessage(index));
    }

    /// <summary>Asks once, however fast the wheel turns.</summary>
    private void ReadOlder()
    {
        if (_content != null && _reading.IsCompleted) _reading = _content.UpdatePrevChatMessagesAsync();
    }

    /// <summary>While others have the word, the line counts how long.</summary>
    private void UpdateInput()
    {
        _countdown?.Cancel();
        float rest = GameService.Instance.ChatManager.GetNextSendRestTime();
        bool canWrite = rest <= 0;
        bool hasText = !string.IsNullOrWhiteSpace(_chatInputField.Value + _chatInputField.Composition);
        _chatInputField.Placeholder = canWrite
            ? LocalText.GetString("Chatting_Text_Box_Send_Message")
            : string.Create(CultureInfo.InvariantCulture, $"{MathF.Ceiling(rest)}s");
        _goActiveSend.SetActive(canWrite && hasText);
        _goDeactiveSend.SetActive(!canWrite || !hasText);
        if (!canWrite) _countdown = CallLater(Math.Min(rest, 1), UpdateInput);
    }

    private void Slide(bool opens)
    {
        _listIsOpen = opens;
        _btnBGCloseChannelList.SetActive(opens);
        float x = opens ? _rtChattingList.Width : 0;
        _rtTargetMove.MoveTo(new(x, _rtTargetMove.AnchoredPosition.Y), SlideSeconds).SetEase(Ease.OutExpo);
    }

    [Bind]
    private void OnClick_Send()
    {
        // What comes too early stays in the line until it can be said.
        if (!GameService.Instance.ChatManager.CanSend) return;
        string text = _chatInputField.Value.Trim();
        _chatInputField.Value = "";
        if (text.Length > 0 && _content != null)
        {
            _shownChannel = "";
            text = GameService.Instance.MetaTableManager.BanWordCustomRepository.FindAllAndReplaceBanWord(text, '*');
            _ = _content.SendChatMessages(text);
        }

        UpdateInput();
    }

    [Bind] private void OnClick_Channels() => Slide(!_listIsOpen);

    [Bind]
    private void OnClick_Language()
    {
        if (_content != null) _content.OpenLanguageChannelListPopup();
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Emoji() => TellOfDevelopment();
}
