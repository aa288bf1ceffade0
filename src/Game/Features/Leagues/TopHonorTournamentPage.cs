/*
 * Draws the bracket at the current level and, for those who take part, the battle button and the
 * attacks they have left. The content stores the state and its counts before it opens the page,
 * and Open reads them. The countdown to EndAt leads to OnBattlesOver, which ends the fighting and
 * starts a second countdown that ends in CloseNext. Close stops the countdown and has the content
 * clean up.
 */
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>The tournament's stage, and for those who take part the way into their next battle.</summary>
public sealed class TopHonorTournamentPage : ArenaPage<TopHonorTournamentContent>
{
    [Bind] private Button _btnClose;
    [Bind] private Button _btnGuide;
    [Bind] private TopHonorTournamentBracketChartBg _chart;
    [Bind] private Countdown _time;
    [Bind] private GameObject _goFoot;
    [Bind] private Button _btnBattle;
    [Bind] private Text _txtAttackCount;
    [Bind] private Button _btnDefenseDeck;

    public override PageId GetId() => PageId.TopHonorTournament;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
        // Without content or state the music plays, but nothing is drawn and no countdown starts.
        if (_content == null || DataManager.TopHonor.TournamentState is not { } state) return;
        var level = DataManager.TopHonor.CurrentTournamentLevel;
        _chart.UpdateView(state.Participants, state.TournamentMatchRecords, level, user => Go(() => _content.OnWatchOtherRecord(user)));
        _chart.UpdateBattles(level, state.TournamentBattleRecords);
        _chart.ScrollTo(level, DataManager.User.UserId);

        bool isIn = DataManager.TopHonor.IsTournamentParticipated;
        _goFoot.SetActive(isIn);
        _btnBattle.GameObject.SetActive(isIn);
        // The button only looks disabled and still takes clicks, so that OnClick_Battle can say
        // why there is no battle.
        _btnBattle.LooksEnabled = _content.CanAttack;
        // What is left comes first, then the maximum: 1 attack used of 5 gives 4 and 5.
        _txtAttackCount.Value = LocalText.GetStringFormat("Top_Honor_Tournament_Attack_Count", _content.MaxAttackCount - _content.AttackCount, _content.MaxAttackCount);
        string round = LeagueSelectContent.RoundName(TopHonorDataManager.GetTournamentLevelNumber(level));
        CountBattles(_time, _content.EndAt, LocalText.GetStringFormat("Top_Honor_End_Time", round), OnBattlesOver);
    }

    public override void Close()
    {
        // Stopped first, so that the countdown cannot run out on content that has already been
        // cleaned up.
        _time.Stop();
        if (IsOpened && _content != null) _content.OnEndContent();
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += ArenaContent.OnGuide;
        _btnBattle.Clicked += OnClick_Battle;
        // The lambda reads _content at the click. Passing _content.OnDefenceDeck directly would
        // read it here, perhaps before it is set.
        _btnDefenseDeck.Clicked += () => Go(_content.OnDefenceDeck);
    }

    private void OnBattlesOver()
    {
        // Both ways to an attack are shut: the button, and any open popup such as the list of the
        // rival's defences.
        _btnBattle.GameObject.SetActive(false);
        GameService.Instance.PopupManager.CloseAll();
        CountLastBattles(_time, _content.EndAt, CloseNext);
    }

    private void OnClick_Battle()
    {
        if (_btnBattle.LooksEnabled) Go(_content.OnBattle);
        else ToastManager.ShowSystemMsgStringId("Top_Honor_Tournament_No_Attack");
    }
}
