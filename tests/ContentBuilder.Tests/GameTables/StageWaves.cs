using QvMetaTable;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>The monsters of a stage, wave by wave. Where a battle draws them by chance, they take turns here.</summary>
internal static class StageWaves
{
    public static int[][] Of(MetaTableService tables, WaveStageData stage)
    {
        int[] pool = Filled(stage.Unit1, stage.Unit2, stage.Unit3, stage.SpecialUnit);
        int[] formations = [stage.W1FormationId, stage.W2FormationId, stage.W3FormationId, stage.W4FormationId];
        return
        [
            .. formations.Take(stage.TotalWave - 1).Select(Draw),
            Filled(stage.WBM1Unit, stage.WBM2Unit, stage.WBM3Unit, stage.WBM4Unit, stage.WBM5Unit),
        ];

        int[] Draw(int formation, int wave) =>
            [.. Enumerable.Range(wave, tables.UnitFormationRepository.GetOrThrow(formation).Count).Select(place => pool[place % pool.Length])];
    }

    public static int[] Of(TowerData floor) => Filled(floor.W1M1Unit, floor.W1M2Unit, floor.W1M3Unit, floor.W1M4Unit, floor.W1M5Unit);

    private static int[] Filled(params int[] places) => [.. places.Where(id => id != 0)];
}
