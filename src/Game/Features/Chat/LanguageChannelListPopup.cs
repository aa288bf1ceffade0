using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Chats;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Chat;

/// <summary>Where to talk: the languages, the channels of one, and how full they are now.</summary>
public sealed class LanguageChannelListPopup : Popup<CommunityContent>
{
    private const float SecondsBetweenLooks = 10;

    [Bind] private Text _txtCurrentLanguage;
    [Bind] private Text _txtCurrentChanelIndex;
    [Bind] private ListView _lsLocalChannelCodeList;
    [Bind] private ListView _lsLocalChannelList;

    private List<LocalChannelCode> _codes = [];
    private List<Responses.LocalChannel> _channels = [];
    private LocalChannelCode _code;
    private LocalChannelCode? _shownCode;
    private DelayedCall? _next;
    private int _reading;

    private static ChatManager Chat => GameService.Instance.ChatManager;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _lsLocalChannelCodeList.Clear();
        _lsLocalChannelList.Clear();
    }

    /// <summary>Shows the channels of a language, and looks again and again how full they are.</summary>
    public async Task StartContent(LocalChannelCode code)
    {
        int reading = ++_reading;
        _code = code;
        try
        {
            // After each answer the player may look at another language, or has left.
            var codes = ValidateNationLanguage.GetChatChannelCodes(await ChatManager.GetLocalChannelCodesAsync());
            if (reading != _reading || this == null || !IsOpened) return;
            var channels = await ChatManager.GetLocalChannelsAsync(code);
            if (reading != _reading || this == null || !IsOpened) return;
            Show(codes, channels);
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            Log.Info($"The channels could not be read: {fault.Message}");
        }

        if (reading != _reading || this == null || !IsOpened) return;
        _next?.Cancel();
        _next = CallLater(SecondsBetweenLooks, () => _ = StartContent(_code));
    }

    internal void Show(List<LocalChannelCode> codes, List<Responses.LocalChannel> channels)
    {
        (_codes, _channels) = (codes, channels);
        UpdateView();
    }

    protected override void OnHidden()
    {
        _reading++;
        CancelCalls();
    }

    private static void Show<TRow>(ListView list, int count, Action<TRow, int> fill) where TRow : ChannelListItemBase
    {
        bool isNew = list.Count != count;
        list.Init(count, fill);
        if (isNew) list.Refill();
        else list.Refresh();
    }

    private void UpdateView()
    {
        _txtCurrentLanguage.Value = UIUtils.GetLocalChannelCodeString(Chat.ResLocalChannel.LocalChannelCode);
        _txtCurrentChanelIndex.Value = UIUtils.GetLocalChannelCodeString(_code);

        // The channels of another language begin with the first.
        if (_shownCode != _code) _lsLocalChannelList.Clear();
        _shownCode = _code;
        Show<LocalChannelCodeListItem>(_lsLocalChannelCodeList, _codes.Count, UpdateCode);
        Show<LocalChannelListItem>(_lsLocalChannelList, _channels.Count, UpdateChannel);
    }

    private void UpdateCode(LocalChannelCodeListItem row, int index)
    {
        var code = _codes[index];
        row.UpdateView(new LocalChannelCodeListItem.LocalChannelCodeListItemData { Index = index, Code = code, ServerName = UIUtils.GetLocalChannelCodeString(code) });
        row.SetSelected(code == _code);
        row.ClickEvent = _ => Browse(code);
    }

    private void Browse(LocalChannelCode code)
    {
        if (code != _code) _ = StartContent(code);
    }

    private void UpdateChannel(LocalChannelListItem row, int index)
    {
        var channel = _channels[index];
        row.UpdateView(new LocalChannelListItem.LocalChannelListItemData
        {
            Index = index,
            ChannelId = channel.ChannelId ?? "",
            ChannelNumber = channel.ChannelNumber,
            Status = (int)channel.Congestion,
        });
        row.SetSelected(channel.ChannelId == Chat.ResLocalChannel.ChannelId);
        row.ClickEvent = _ => AskToMove(channel);
    }

    private void AskToMove(Responses.LocalChannel channel) => GameService.Instance.PopupManager.OpenMessagePopup_YesNo(
        $"{LocalText.GetString("Chatting_Change_Channel")}\n\n{UIUtils.GetLocalChannelCodeString(channel.LocalChannelCode)} : {channel.ChannelNumber + 1:D3}",
        () => _ = OnJoinChannel(channel),
        null,
        true);

    private async Task OnJoinChannel(Responses.LocalChannel channel)
    {
        if (_content == null) return;
        int result;
        try
        {
            result = await _content.OnJoinGlobalLocalChannelAsync(channel.LocalChannelCode, channel.ChannelNumber);
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            ChatManager.TellOf(fault);
            return;
        }

        var toasts = GameService.Instance.ToastManager;
        if (result == 0)
        {
            if (this != null && IsOpened) Close();
            toasts.ShowSystemMsgStringId("Chatting_Change_Channel_Complete");
            return;
        }

        string name = UIUtils.GetErrorCodeString(result);
        toasts.ShowSystemMsg(name.Length == 0 ? $"Error Code : {result}" : LocalText.GetString(name));
    }
}
