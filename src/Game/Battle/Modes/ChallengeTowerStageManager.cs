using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Modes;

/// <summary>A floor of the tower. It has three stars to win, and the player sees at once when one is lost.</summary>
public sealed partial class ChallengeTowerStageManager : IngameStageManager
{
    private readonly bool[] _lostStars = new bool[3];
    private TowerData _towerData = null!;

    /// <summary>Whoever gets up by himself has not fallen. Those whom the player pays for have, all the same.</summary>
    private int _heroDeadCount;

    public override GameMode Mode => GameMode.Challenge_Tower;

    protected override string WaveStr => "UI_Label_Tower_Floor";

    protected override int[] WaveStrParams => [_towerData.StageNum];

    /// <summary>Whoever has the level that the floor's card suggests does not read that it is too low.</summary>
    protected override bool LacksLevel => base.LacksLevel && TeamManager.GetUnitMedianLv(TeamType.Card) < _towerData.RecommendLevel;

    private int[] Conditions => [_towerData.ConditionVictory1, _towerData.ConditionVictory2, _towerData.ConditionVictory3];

    /// <summary>Every step of this mode is a move.</summary>
    private int PlayTurn => Steps.Count;

    public void Initialize(int stageId, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        _towerData = Tables.TowerRepository.GetOrThrow(stageId);
        var row = _towerData;
        Initialize(heroes, row.MapAsset);
        EventManager.AddEvent(EventClassType.InGame, TeamManager.OnUnitDead, CountDeath);
        Show.SetField(row.IngameBg, far: null);
        Show.SetImageGuide(row.ImageGuideAsset);
        (int Unit, int Level, int Turn)[] places =
        [
            (row.W1M1Unit, row.W1M1Lv, row.W1M1Turn), (row.W1M2Unit, row.W1M2Lv, row.W1M2Turn), (row.W1M3Unit, row.W1M3Lv, row.W1M3Turn),
            (row.W1M4Unit, row.W1M4Lv, row.W1M4Turn), (row.W1M5Unit, row.W1M5Lv, row.W1M5Turn),
        ];
        AwayData[] monsters = [.. places.Where(static place => place.Unit != 0).Select(static place => new MonsterAwayData(place.Unit, place.Level, place.Turn, [1, 1, 1]))];
        SetWave(1, new WaveData(row.W1FormationId, row.BgmW1, monsters, HasBossEffect: false));

        // Empty places have a level, too.
        SetLevelGapConst(Util.GetMedianVal(places.Select(static place => place.Level)));
        AddStageEffect(row.StageEffectType);
        UpdateStarUI();
    }

    protected override void OnMsgExecutedUserCommandData(QvCore.Puzzle.QVMessagePack.QVMsgExecutedUserCommandData command)
    {
        base.OnMsgExecutedUserCommandData(command);
        UpdateStarUI();
    }

    private bool IsClearCondition(int conditionId) => Logics.ChallengeTower.IsClearCondition(
        Tables.TowerConditionsVictoryRepository.Get(conditionId), TeamManager.GetUnits(TeamType.Card).Select(static hero => hero.BirthGrade), PlayTurn, _heroDeadCount);

    private void CountDeath(string text, long uId, long second, float third, float fourth)
    {
        if (TeamManager.GetUnitById(TeamType.Card, uId) == null) return;
        _heroDeadCount++;
        UpdateStarUI();
    }

    /// <summary>A star that is lost stays so.</summary>
    private void UpdateStarUI()
    {
        for (int place = 0; place < _lostStars.Length; place++)
        {
            if (Tables.TowerConditionsVictoryRepository.Get(Conditions[place]) is not { } condition) continue;
            _lostStars[place] |= !IsClearCondition(condition.Id);
            Show.ShowStar(place, new TowerStar(!_lostStars[place], GetLabel(condition), GetNumber(condition)));
        }
    }

    private static string GetLabel(TowerConditionsVictoryData condition) => condition.VictoryCondition switch
    {
        VictoryCondition.Star => "Tower_Conditions_Victory_Star_Ingame",
        VictoryCondition.Death => "Tower_Conditions_Victory_Death_Ingame",
        VictoryCondition.Turn => "Tower_Conditions_Victory_Turn_Ingame",
        _ => throw new InvalidDataException($"{condition.VictoryCondition} is no condition for a star."),
    };

    /// <summary>What is left of the turns or deaths, or how many heroes have the stars.</summary>
    private int GetNumber(TowerConditionsVictoryData condition) => condition.VictoryCondition switch
    {
        VictoryCondition.Turn => Math.Max(0, condition.VictoryConditionValue - PlayTurn),
        VictoryCondition.Death => Math.Max(0, condition.VictoryConditionValue - _heroDeadCount),
        _ => TeamManager.GetUnits(TeamType.Card).Count(hero =>
            Logics.ChallengeTower.IsClearStarCondition(condition.VictoryConditionValue, condition.InequalitySign, [hero.BirthGrade])),
    };

    protected override IEnumerator Explain() => Show.ShowImageGuideIfNeeded(_towerData.ImageGuideAsset);
}
