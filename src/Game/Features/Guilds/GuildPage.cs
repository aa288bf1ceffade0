/*
 * Runs the guild's hall, which switches between the lobby board and the attendance table and has a
 * notice card that folds open. Open puts it back to the folded lobby. ToAttendMode and ToLobbyMode
 * swap the two modes, and the lobby board's active state tells which one is on. The notice's
 * height follows its text and is animated on a tap.
 */
using System.Numerics;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Features.Guilds;

/// <summary>The guild's hall: its house, its name, and the notice for everybody.</summary>
public sealed class GuildPage : Page
{
    private const float FoldedNotice = 142;

    /// <summary>What the notice's card needs besides the text.</summary>
    private const float NoticeGap = 92;

    private const float FoldSeconds = 0.2f;

    [Bind] private GuildBg _guildBg;
    [Bind] private GameObject _guildLobbyBoard;
    [Bind] private GuildAttendanceView _attendanceView;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnNotice;
    [Bind] private Transform _rtFold;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtNoticeDesc;

    private bool _isNoticeOpen;
    private Tween? _folding;

    public override PageId GetId() => PageId.Guild;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Guild_Lobby");
        _txtGuildName.Value = DataManager.Guild.GuildAndUser?.GuildName ?? "";
        _txtNoticeDesc.Value = DataManager.Guild.GetGuildNotice();
        // A fold still running from the last visit would go on changing the height after the reset
        // below.
        _folding?.Kill();
        SetNoticeOpen(false);
        SetNoticeHeight(FoldedNotice);
        ToLobbyMode();
    }

    /// <summary>Only the guild's other rooms go on with what was said here.</summary>
    public override void Release(PageId nextPageID)
    {
        base.Release(nextPageID);
        if (nextPageID is not (PageId.Community or PageId.GuildWar)) GameService.Instance.ChatManager.RemoveAllChatMessage();
    }

    /// <summary>To the table by the fire.</summary>
    public void ToAttendMode(GuildAttendanceContent puzzle)
    {
        // Hiding the board is also what marks the table as open: ToLobbyMode reads it to decide
        // whether to send the end event.
        _guildLobbyBoard.SetActive(false);
        _guildBg.SetGuildAttendGameMode(true);
        _attendanceView.OnInitialize(puzzle);
        SendVeskEvent(TS_EventProcessType.begin);
    }

    public void ToLobbyMode()
    {
        // Has to come before the board is shown again. A hidden board means that the table was
        // open, so the begin event gets its end. With the board already visible nothing is sent.
        if (!_guildLobbyBoard.ActiveSelf) SendVeskEvent(TS_EventProcessType.end);
        _attendanceView.GameObject.SetActive(false);
        _guildLobbyBoard.SetActive(true);
        _guildBg.SetGuildAttendGameMode(false);
        _guildBg.UpdateView();
    }

    /// <summary>From the table back into the hall, and from there out.</summary>
    protected override void GoBack()
    {
        // Leaving the table is left to the attendance content. Only from the lobby does going back
        // leave the page.
        if (_attendanceView.GameObject.ActiveSelf) ContentBase.OfScene<GuildAttendanceContent>().OnEndContent();
        else base.GoBack();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnNotice.Clicked += OnClick_Notice;
    }

    private static void SendVeskEvent(TS_EventProcessType process) =>
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_subcontent, TS2_EventType.ts2_guildattendanc, process);

    private void OnClick_Notice()
    {
        // Taps are ignored while the card still moves, so _isNoticeOpen changes only between
        // finished folds.
        if (_folding is { IsAlive: true }) return;
        // Never less than the folded height. A text 100 high gives 100 + 92 = 192, which can
        // unfold; one 40 high gives 132, is raised to 142 and has nothing more to show.
        float unfolded = MathF.Max(FoldedNotice, _txtNoticeDesc.PreferredHeight + NoticeGap);
        // Opens only a folded card whose text needs more room. In all other cases the card ends up
        // folded.
        SetNoticeOpen(!_isNoticeOpen && unfolded > FoldedNotice);
        var size = new Vector2(_btnNotice.Transform.Width, _isNoticeOpen ? unfolded : FoldedNotice);
        _folding = _btnNotice.Transform.SizeTo(size, FoldSeconds).SetEase(Ease.OutQuad);
    }

    private void SetNoticeOpen(bool isOpen)
    {
        _isNoticeOpen = isOpen;
        // A vertical scale of -1 turns the fold mark upside down while the notice is open.
        _rtFold.Scale = new Vector2(1, isOpen ? -1 : 1);
    }

    /// <summary>
    /// Sets the height at once, for Open; a tap goes through the tween instead.
    /// </summary>
    private void SetNoticeHeight(float height) => _btnNotice.Transform.Height = height;
}
