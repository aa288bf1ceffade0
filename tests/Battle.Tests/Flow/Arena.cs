using Game.Battle.Flow;
using QvApiModels.Hero;
using QvMetaTable.Custom;

namespace Battle.Tests.Flow;

/// <summary>A battle against one enemy whom nobody can fell.</summary>
internal sealed class Arena : IngameStageManager
{
    public void Begin(IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        Initialize(heroes, mapAsset: null);
        int enemy = Tables.MonsterRepository.GetValues()[0].Id;
        int formation = Tables.UnitFormationRepository.GetValues()[0].Id;
        SetWave(1, new WaveData(formation, null, [new MonsterAwayData(enemy, 1_000_000, 99, [])], HasBossEffect: false));
        StartRoutine(StartTurn());
    }
}
