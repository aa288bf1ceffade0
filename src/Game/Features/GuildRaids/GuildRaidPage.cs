/*
 * Draws one of two faces, chosen by whether the raid's state is Open: the boss with tickets and
 * the way in, or the end view with the wait for the next raid. UpdateView picks the face and
 * starts the countdown that belongs to it. When the time for entering runs out, BeginEntry moves
 * on by itself; the other countdowns end in LookAgain, which has the content request the raid. The
 * enter button depends on both _isUserEnd and the cost, so ShowEnter runs when the entry time is
 * evaluated and when the AP count changes.
 */
using System.Globalization;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvApiModels.Guild.Raid;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Features.GuildRaids;

/// <summary>The guild's raid, while it goes on and after it. It looks again by itself when one of its times is over.</summary>
public sealed class GuildRaidPage : Page<GuildRaidContent>
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnGuide;
    [Bind] private Button _btnEnter;
    [Bind] private GameObject _goEnter;
    [Bind] private GuildRaidInfo _info;
    [Bind] private GuildRaidEnd _end;
    [Bind] private UITopAP _uiAp;
    [Bind] private Text _txtTickets;
    [Bind] private Image _imgTickets;

    /// <summary>Until nobody can enter any more, and from then on until the raid is over.</summary>
    [Bind] private Countdown _remainTime;
    [Bind] private Countdown _nextTime;

    /// <summary>
    /// Set by BeginEntry alone, so it says nothing new while the raid is not open.
    /// </summary>
    private bool _isUserEnd;

    public override PageId GetId() => PageId.GuildRaid;

    /// <summary>Also when the player comes back from the troop.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Guild_Lobby");
        UpdateView();
    }

    public override void Close()
    {
        // Stopped before the page closes, so that neither countdown calls back into a closed page.
        _remainTime.Stop();
        _nextTime.Stop();
        _content.OnEndContent();
        SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    public void UpdateView()
    {
        DataManager.Guild.SaveNewGuildRaid();
        // Both stop first because only one is started below; the other would otherwise run on from
        // the face shown before.
        _remainTime.Stop();
        _nextTime.Stop();
        bool isOpen = _content.Data.Raid.State == RaidState.Open;
        _goEnter.SetActive(isOpen);
        if (isOpen)
        {
            _end.GameObject.SetActive(false);
            _info.Show();
            ShowTickets();
            BeginEntry();
        }
        else
        {
            _info.GameObject.SetActive(false);
            _end.Show();
            _nextTime.Begin(
                Countdown.Soon(Countdown.After(DataManager.Guild.GetRaidEndTime())), LookAgain,
                static left => LocalText.GetStringFormat("Guild_Raid_Next", UIUtils.GetRemainingDateString2(left)));
        }
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += GuildRaidContent.OnGuide;
        _btnEnter.Clicked += OnClick_Enter;
    }

    /// <summary>
    /// Paired with OnHidden, so the button follows the AP count only while the page is shown.
    /// </summary>
    protected override void OnShown() => DataManager.Ap.ApCountChanged += ShowEnter;

    protected override void OnHidden()
    {
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= ShowEnter;
    }

    private void ShowTickets()
    {
        _uiAp.SetData(DataManager.GameMode.NeedCurrencyId);
        _txtTickets.Value = _content.Data.Boss.RaidCost.ToString(CultureInfo.InvariantCulture);
        _imgTickets.Sprite = AtlasService.GetCurrencySmallIcon(DataManager.GameMode.NeedCurrencyId);
    }

    /// <summary>
    /// Runs in two phases. With ten minutes left it counts them down and then calls itself; now
    /// nothing is left, so _isUserEnd becomes true and the countdown to ResultTime begins, which
    /// ends in LookAgain. Should a little time still be left at the second call, it simply counts
    /// that down too.
    /// </summary>
    private void BeginEntry()
    {
        var left = DataManager.Guild.GetRaidUserResultTime();
        _isUserEnd = left <= TimeSpan.Zero;
        ShowEnter();
        if (_isUserEnd) _remainTime.Begin(Countdown.Soon(_content.Data.Raid.ResultTime), LookAgain, static _ => LocalText.GetString("Guild_Raid_No_Entry"));
        else _remainTime.Begin(Countdown.After(left), BeginEntry, static left => UIUtils.GetRemainingDateString2(left, true));
    }

    /// <summary>
    /// Changes only the look of the button: OnClick_Enter tests the same two conditions again and
    /// tells the player which one fails.
    /// </summary>
    private void ShowEnter() => _btnEnter.LooksEnabled = !_isUserEnd && DataManager.GameMode.HaveEnoughCost;

    /// <summary>In the next frame: until then the page may still be opening.</summary>
    private void LookAgain() => CallLater(0, () => _ = _content.OnReqRaid());

    private void OnClick_Enter()
    {
        // The time comes before the cost, so a player who lacks both hears that entry is over and
        // not that tickets are missing.
        if (_isUserEnd) ToastManager.ShowSystemMsgStringId("Guild_Raid_No_Entry");
        else if (!DataManager.GameMode.HaveEnoughCost) ToastManager.ShowLack(DataManager.GameMode.NeedCurrencyId, "Sys_Msg_Lack_Guild_Raid_Ticket");
        else
        {
            SendVeskEvent(TS_EventProcessType.begin);
            _content.OnReqDeckSetup();
        }
    }

    private static void SendVeskEvent(TS_EventProcessType type) => GameService.Instance.PlatformService.SendVeskEventIngame(GameMode.GuildRaid, type);
}
