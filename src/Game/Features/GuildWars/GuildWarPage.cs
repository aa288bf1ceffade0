/*
 * Shows the state of the guild war and leads to what the player can do in it. UpdateView derives
 * the whole page from the war response that DataManager.Guild holds, each time the page opens and
 * again from the countdown. That countdown has two uses: while members may still begin attacks it
 * calls UpdateView, otherwise it calls LookAgain, which has the content refresh the war. The keys
 * pass their clicks on to GuildWarContent.
 */
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Features.GuildWars;

/// <summary>The war at a glance. One sentence says what is going on, one key leads to what can be done about it.</summary>
public sealed class GuildWarPage : Page<GuildWarContent>
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnGuide;
    [Bind] private Button _btnRecord;
    [Bind] private Button _btnReward;
    [Bind] private Button _btnBattleField;
    [Bind] private Button _btnDefenceTeam;
    [Bind] private Text _txtDescription;
    [Bind] private GameObject _goTime;

    /// <summary>Until no new attack may begin, and from then on until the server knows how it goes on.</summary>
    [Bind] private Countdown _remainTime;
    [Bind] private GuildWarGuildInfo _player;
    [Bind] private GuildWarGuildInfo _opponent;
    [Bind] private GameObject[] _goOpponents = [];
    [Bind] private GameObject _goMatching;
    [Bind] private GameObject _goWaiting;
    [Bind] private GameObject _goDuringWar;
    [Bind] private GameObject _goEndWar;
    [Bind] private GameObject _goNotMatched;

    public override PageId GetId() => PageId.GuildWar;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        SendVeskEvent(TS_EventProcessType.begin);
    }

    /// <summary>Also when the player comes back from the troop or the battlefield.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Guild_Combat_Lobby");
        UpdateView();
    }

    public override void Release(PageId nextPageID)
    {
        base.Release(nextPageID);
        // The chat messages survive a change to the community or guild page; any other next page
        // clears them.
        if (nextPageID is not (PageId.Community or PageId.Guild)) GameService.Instance.ChatManager.RemoveAllChatMessage();
    }

    public override void Close()
    {
        // Stopped first, so that the countdown does not call back into a page whose content has
        // ended.
        _remainTime.Stop();
        _content.OnEndContent();
        SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    public void UpdateView()
    {
        // Without a war response the page keeps what it showed, and no countdown is begun here.
        if (DataManager.Guild.WarResponse is not { } war) return;
        var state = war.WarState;
        bool hasScores = state is WarState.DuringWar or WarState.EndWar;
        // This and isLast split DuringWar in two. With time left isUserTime is true; at zero or
        // below it turns false and isLast true, though the state from the server is still
        // DuringWar.
        bool isUserTime = state == WarState.DuringWar && GuildDataManager.GetWarEndTimeMs(true, war.EndTime) > TimeSpan.Zero;
        bool isLast = state == WarState.DuringWar && !isUserTime;
        int leastMembers = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildWarMinMemberCount);
        _txtDescription.Value = LocalText.GetStringFormat(isLast ? "Guild_War_Battle_30Minutes" : GetDescription(war), leastMembers);
        _goTime.SetActive(!isLast);
        _player.UpdateView(war.PlayerWarGuildInfo, hasScores);
        _opponent.UpdateView(war.OpponentWarGuildInfo, hasScores);
        foreach (var figure in _goOpponents) figure.SetActive(war.OpponentWarGuildInfo != null);
        _goMatching.SetActive(state == WarState.Matching);
        _goWaiting.SetActive(state == WarState.Waiting);
        _goDuringWar.SetActive(isUserTime);
        // The last stretch already shows the end block, while the scores and the battlefield key
        // stay, because hasScores goes by the state alone.
        _goEndWar.SetActive(state == WarState.EndWar || isLast);
        _goNotMatched.SetActive(state is WarState.ShortFall or WarState.MatchTimeOut);
        _btnBattleField.GameObject.SetActive(hasScores);
        // During matching everyone gets the defence key; once the war is waiting, participants
        // alone keep it.
        _btnDefenceTeam.GameObject.SetActive(state == WarState.Matching || (state == WarState.Waiting && war.IsParticipant));
        // When the user time is up, the response in hand is enough to switch to the last stretch,
        // so UpdateView runs without a request. In the other states only a new response can change
        // the page, hence LookAgain.
        if (isUserTime) _remainTime.Begin(GuildDataManager.GetWarUserEndTime(war.EndTime), UpdateView);
        else _remainTime.Begin(Countdown.Soon(war.EndTime), LookAgain);
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += GuildWarContent.OnGuide;
        _btnRecord.Clicked += () => _content.OnRecordPopup();
        _btnReward.Clicked += GuildWarContent.OnRewardPopup;
        _btnBattleField.Clicked += () => _content.OnBattleFieldEntry();
        _btnDefenceTeam.Clicked += () => _content.OnReqDefenseTeam();
        _player.Clicked += () => _content.OnReqGuildInfo(GuildDataManager.WarPosition.PlayerTeam);
        _opponent.Clicked += () => _content.OnReqGuildInfo(GuildDataManager.WarPosition.OpponentTeam);
    }

    /// <summary>
    /// The order of the arms matters. Matching, failure and result come before the check for
    /// participation, so a member who did not take part still reads "Guild_War_Result_Victory"
    /// after a won war. That check then catches non-participants in the states left over, such as
    /// Waiting and DuringWar.
    /// </summary>
    private static string GetDescription(WarResponse war) => war.WarState switch
    {
        WarState.Matching => "Guild_War_Lookingfor_Opponent",
        WarState.ShortFall => "Guild_War_No_Matching",
        WarState.MatchTimeOut => "Guild_War_No_Matching_Time",
        WarState.EndWar => war.PlayerVictory ? "Guild_War_Result_Victory" : "Guild_War_Result_Defeat",
        _ when !war.IsParticipant => "Guild_War_Lobby_Non_Participation",
        WarState.Waiting => "Guild_War_Form_Defense_Team",
        _ => "Guild_War_During_War",
    };

    /// <summary>In the next frame: until then the page may still be opening.</summary>
    private void LookAgain() => CallLater(0, () => _ = _content.RefreshReqWar());

    private static void SendVeskEvent(TS_EventProcessType type) => GameService.Instance.PlatformService.SendVeskEventIngame(GameMode.GuildWar, type);
}
