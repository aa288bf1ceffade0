using Game.Battle.Flow;
using Game.Battle.Repeat;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <content>The ways out.</content>
public sealed partial class IngameResultPopup
{
    [Bind] private GameObject _goWaysOn;
    [Bind] private Button _buttonNextStage;
    [Bind] private Button _btnSameStage;
    [Bind] private Button _btnReturn;
    [Bind] private Button _btnRepeatBattle;

    private GameMode _gameMode;

    /// <summary>The troop can fight on alone where the player has won by hand already, and not while it does so. The town may have a word for the player first.</summary>
    public void UpdateRepeatBattleButtons()
    {
        var mode = DataManager.GameMode.GameMode;
        _btnRepeatBattle.GameObject.SetActive(
            RepeatGameMode.CanRepeat(mode) && !Game.RepeatBattleService.IsRepeatRunning && RepeatBattleService.CanSetOff
            && !(mode == GameMode.Campaign && Game.TutorialManager.IsDueInTown(DataManager.Campaign.ClearedStage?.StageId ?? 0, isRepeating: true, out _)));
        _btnRepeatBattle.Text = LocalText.GetString(mode == GameMode.Campaign ? "Campaign_Auto_Progress" : "Common_Repeat_Battle");
    }

    /// <summary>The loudest key is the next stage; where there is none, the way back.</summary>
    private void ShowWaysOn(GameMode mode, int stageId, int nextStageId)
    {
        _gameMode = mode;
        _buttonNextStage.GameObject.SetActive(HasNext(mode, stageId, nextStageId));
        _btnSameStage.GameObject.SetActive(mode is GameMode.Challenge_Tower or GameMode.Sky_Island);
        _btnReturn.GameObject.SetActive(!_buttonNextStage.GameObject.ActiveSelf);
        _goWaysOn.SetActive(false);
        _addEventToLobby = () =>
        {
            _goWaysOn.SetActive(true);
            _bgBtn.SetClick(Return);
            _btnReturn.SetClick(Return);
        };

        void Return() => Leave(scene =>
        {
            if (mode == GameMode.Challenge_Tower) scene.ToLobbyContentWithStage(stageId);
            else scene.ToLobbyContent();
        });
    }

    /// <summary>A new chapter begins on the road, not in the middle of a battle.</summary>
    private static bool HasNext(GameMode mode, int stageId, int nextStageId) => mode switch
    {
        GameMode.Campaign => MetaTableManager.CampaignRepository.Get(nextStageId) is { } next
            && MetaTableManager.CampaignRepository.Get(stageId)?.Chapter == next.Chapter

            // What the stage brings is explained in town first.
            && !Game.TutorialManager.IsDueInTown(stageId, isRepeating: false, out _),
        GameMode.Challenge_Tower => MetaTableManager.TowerRepository.GetLastData()?.Id != stageId,
        GameMode.Sky_Island => nextStageId != 0,
        _ => false,
    };

    private void OnClick_PlaySameStage() => Leave(static scene => scene.ToLobbySameStage());

    private void OnClick_Contract() => Leave(static scene => scene.ToLobbyTavern());

    private void OnClick_HeroGrow() => Leave(static scene => scene.ToLobbyHeros());

    private void OnClick_EquipGrow() => Leave(static scene => scene.ToLobbyBag());

    private void OnClick_QuickSale() => Leave(static scene => scene.ToLobbyQuickSale());

    [Bind] private void OnClick_Diamond() => Game.PopupManager.OpenMessagePopup("준비중입니다.", isDimmedCloseable: true);

    private void Leave(Action<IngameScene> way) => ResultShow.Leave(this, way);

    private void OnClick_NextStage() => Leave(scene =>
    {
        if (_gameMode == GameMode.Challenge_Tower) scene.ToLobbyNextStageWithStageId(DataManager.ChallengeTower.TowerData?.NextStageId ?? 0);
        else scene.ToLobbyNextStage();
    });
}
