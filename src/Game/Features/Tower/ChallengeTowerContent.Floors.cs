using Game.Ui;
using static Game.Ui.Rows.Towers.ChallengeTowerListItem;

namespace Game.Features.Tower;

/// <content>The tower from top to bottom: sky, floors and ground.</content>
public sealed partial class ChallengeTowerContent
{
    /// <summary>Rows of sky above the top floor, and of ground below the first one: so each floor can stand in the middle.</summary>
    private const int TOP_DUMMY_COUNT = 3;
    private const int BOTTOM_DUMMY_COUNT = 3;

    private const int TOP_FRONT_DECO_INDEX = 2;
    private const int TOP_BACK_DECO_INDEX = 1;

    /// <summary>Counted from the end of the list.</summary>
    private const int BOTTOM_DECO_INDEX = 6;

    /// <summary>Around the first floors there is land, not clouds.</summary>
    private const int LAST_FLOOR_WITHOUT_CLOUD = 2;

    private int _maxStage;

    public List<ChallengeTowerListItemData> ChallengeTowerListItemDatas { get; } = [];

    /// <summary>The floors by the ids of their rows.</summary>
    private Dictionary<int, ChallengeTowerListItemData> ChallengeTowerDatas { get; } = [];

    public int GetListItemIndex(int stage) => TOP_DUMMY_COUNT + _maxStage - stage;

    /// <summary>The place of a floor in the list. Above the last one there is none, so it stands for those.</summary>
    public int GetListItemIndexByStageId(int stageId) => MetaTableManager.TowerRepository.Get(stageId) is { } row ? GetListItemIndex(row.StageNum) : TOP_DUMMY_COUNT;

    private void PerformListItemData()
    {
        var rows = MetaTableManager.TowerRepository.GetTowerDatas();
        var tower = DataManager.ChallengeTower;
        var cleared = tower.ClearedStages.DistinctBy(static stage => stage.StageId).ToDictionary(static stage => stage.StageId);
        int next = (tower.TopClearedStage?.StageNum ?? 0) + 1;
        var list = ChallengeTowerListItemDatas;
        _maxStage = rows.Count;
        list.Clear();
        ChallengeTowerDatas.Clear();
        for (int i = 0; i < TOP_DUMMY_COUNT; i++) list.Add(new() { IsTopDummy = true, IsFirstTopDummy = i == TOP_DUMMY_COUNT - 1 });
        for (int stage = rows.Count; stage > 0; stage--)
        {
            var row = rows[stage - 1];
            var record = cleared.GetValueOrDefault(row.Id);
            var floor = new ChallengeTowerListItemData
            {
                Stage = stage,
                TowerId = row.Id,
                RewardListItemData = UIUtils.GetMainRewardItemData(record is null ? row.FirstRewardId : row.RepeatRewardId, 0),
                IsOn = stage <= next,
                IsCleared = record is not null,
                IsCurrentStageFxPivot = row.Id == CurrentStageId,
                Star1On = record?.Condition1Cleared == true,
                Star2On = record?.Condition2Cleared == true,
                Star3On = record?.Condition3Cleared == true,
                MaxScore = record?.MaxScore ?? 0,
                DecoCloudType = stage > LAST_FLOOR_WITHOUT_CLOUD ? (DecoCloudType)(((rows.Count - stage) % (int)DecoCloudType.Middle12) + 1) : DecoCloudType.None,
            };
            list.Add(ChallengeTowerDatas[row.Id] = floor);
        }

        for (int i = 0; i < BOTTOM_DUMMY_COUNT; i++) list.Add(new() { IsBottomDummy = true });
        list[TOP_BACK_DECO_INDEX].DecoDummyType = DecoDummyType.TopBack;
        list[TOP_FRONT_DECO_INDEX].DecoDummyType = DecoDummyType.TopFront;
        list[^BOTTOM_DECO_INDEX].DecoDummyType = DecoDummyType.Bottom;
    }
}
