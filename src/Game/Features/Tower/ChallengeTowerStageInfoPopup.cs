using System.Globalization;
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.ChallengeTower;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static Game.Platform.PlatformService;

namespace Game.Features.Tower;

/// <summary>A floor before it is entered: its magic, its three stars, and what it gives.</summary>
public sealed class ChallengeTowerStageInfoPopup : Popup<ChallengeTowerStageInfoContent>
{
    private const int StarCount = 3;

    [Bind] private UITopAP _uiTopAP;
    [Bind] private RawImage _imgMagic;
    [Bind] private Text _txtMagicName;
    [Bind] private Text _txtMagicDesc;
    [Bind] private Text _txtRecommandedLv;
    [Bind] private Text _txtScore;
    [Bind] private Text _txtFloor;
    [Bind] private GameObject[] _starOns;
    [Bind] private RewardListItem[] _conditionRewards;
    [Bind] private Text[] _txtConditions;
    [Bind] private ToggleGroup _rewardTabs;
    [Bind] private ListView _scrollRewardList;
    [Bind] private Button _btnChallenge;
    [Bind] private Button _btnCancel;
    [Bind] private Image _imgAp;
    [Bind] private Text _txtNeedAp;

    private List<RewardListItem.RewardListItemData> _rewards = [];

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        if (_content.TowerData is not { } floor) return;
        _imgAp.Sprite = AtlasService.GetCurrencySmallIcon(DataManager.GameMode.NeedCurrencyId);
        _txtNeedAp.Value = floor.ApCost.ToString(CultureInfo.InvariantCulture);
        _txtScore.Value = LocalText.GetStringFormat("Tower_Rank_Score", (_content.Record?.MaxScore ?? 0).ToString("N0", CultureInfo.InvariantCulture));
        _txtFloor.Value = LocalText.GetStringFormat("Tower_Stage_Info_Floor", floor.StageNum);
        _txtRecommandedLv.Value = LocalText.GetStringFormat("UI_Label_Tower_Recommended", floor.RecommendLevel);
        InitializeMagicInfo(floor.StageEffectType);
        DisplayConditions(floor, _content.Record);
        _rewardTabs.SelectQuietly(_content.Record is null ? 0 : 1);
        ShowRewards(_rewardTabs.Selected);
        _uiTopAP.SetData(DataManager.GameMode.NeedCurrencyId);
        SetButtonEnable();
        SendVeskEvent(TS_EventProcessType.begin);
    }

    public override void Close()
    {
        if (IsOpened) SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    /// <summary>The player goes on to the troop, and has not turned away.</summary>
    public void CloseForIngame() => base.Close();

    protected override void OnStarted()
    {
        _btnChallenge.Clicked += OnClick_Challenge;
        _btnCancel.Clicked += Close;
    }

    protected override void OnShown()
    {
        DataManager.Ap.ApCountChanged -= SetButtonEnable;
        DataManager.Ap.ApCountChanged += SetButtonEnable;
    }

    protected override void OnHidden()
    {
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= SetButtonEnable;
    }

    private void InitializeMagicInfo(int stageEffectType)
    {
        var effect = MetaTableManager.StageEffectRepository.Get(stageEffectType);
        _imgMagic.Texture = TextureService.Get(effect?.EffectTextures);
        var skill = effect is null ? null : MetaTableManager.PassiveSkillCustomRepository.Get(effect.PassiveSkillId);
        _txtMagicName.Value = LocalText.GetString(skill?.Data.StrName);
        _txtMagicDesc.Value = skill is null ? "" : UIUtils.GetPassiveString(skill.Data.StrDesc, skill.Functions);
    }

    private void DisplayConditions(TowerData floor, Stage? record)
    {
        bool[] isWon = [record?.Condition1Cleared == true, record?.Condition2Cleared == true, record?.Condition3Cleared == true];
        int[] conditions = [floor.ConditionVictory1, floor.ConditionVictory2, floor.ConditionVictory3];
        int[] rewards = [floor.ConditionVictoryReward1, floor.ConditionVictoryReward2, floor.ConditionVictoryReward3];
        for (int i = 0; i < StarCount; i++)
        {
            _starOns[i].SetActive(isWon[i]);
            RewardCells.Show(_conditionRewards[i], UIUtils.GetMainRewardItemData(rewards[i], 0));
            _txtConditions[i].Value = MetaTableManager.TowerConditionsVictoryRepository.Get(conditions[i]) is { } condition
                ? UIUtils.GetVictoryConditionDescription(condition)
                : "";
        }
    }

    /// <param name="tab">The first win, or every other one.</param>
    [Bind]
    private void ShowRewards(int tab)
    {
        if (_content == null) return;
        _rewards = tab == 0 ? _content.FirstRewardItemDatas : _content.RepeatRewardItemDatas;
        _scrollRewardList.Init<RewardListItem>(_rewards.Count, UpdateRewardItem);
        _scrollRewardList.Refill();
    }

    private void UpdateRewardItem(RewardListItem item, int index) => RewardCells.Show(item, _rewards[index]);

    /// <summary>Who has no energy but can fill some up gets there by the same key.</summary>
    private void SetButtonEnable()
    {
        if (_content != null && _content.TowerData is { } floor) _btnChallenge.LooksEnabled = DataManager.Ap.HasApItem(ApDataManager.TowerApId, floor.ApCost);
    }

    private static void SendVeskEvent(TS_EventProcessType type) => GameService.Instance.PlatformService.SendVeskEventIngame(GameMode.Challenge_Tower, type);

    private void OnClick_Challenge()
    {
        SoundManager.PlayUISound(SoundManager.Btn.Challenge);
        if (_content != null) _content.OnChallenge();
    }
}
