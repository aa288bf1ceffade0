/*
 * Turns a stage row into waves that can be fought. The constructor finds the main boss and builds
 * the boss wave once, from fixed columns. MakeWave returns that same object for the last wave; for
 * an earlier one it picks formation and music by number and lets WaveMaker draw the monsters and
 * their turns.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A stage with its waves. The last one is the boss wave; those before it are drawn anew at every request.</summary>
public abstract class WaveStageCustomData<T> where T : WaveStageData
{
    private readonly WaveMaker _waves;

    private protected WaveStageCustomData(T data, WaveMaker waves)
    {
        _waves = waves;
        Data = data;
        // MainBoss is no id but a key by which RowColumns finds the id in the row itself. A failed
        // lookup and an id of 0 both stop the construction.
        if (!RowColumns<WaveStageData>.TryGet(data, data.MainBoss ?? "", out int mainBoss) || mainBoss == 0)
            throw new InvalidDataException($"MainBoss 값에 맞지 않는 값이 연결되어 있습니다. Campaign ID : {data.Id}");
        GetMainBossId = mainBoss;
        BossWave = new WaveData(data.WBFormationId, data.BgmWB, [.. Bosses(data)], data.BossEffect);
    }

    public T Data { get; }

    /// <summary>The monster that stands for the stage.</summary>
    public int GetMainBossId { get; }

    public WaveData BossWave { get; }

    private protected WaveData MakeWave(int wave, bool includeSpecialUnit)
    {
        // Must come before the switch: with a TotalWave of 3, wave 3 is the boss wave and
        // W3FormationId is not read.
        if (wave == Data.TotalWave)
            return BossWave;
        (int formationId, string? bgm) = wave switch
        {
            1 => (Data.W1FormationId, Data.BgmW1),
            2 => (Data.W2FormationId, Data.BgmW2),
            3 => (Data.W3FormationId, Data.BgmW3),
            4 => (Data.W4FormationId, Data.BgmW4),
            _ => throw new ArgumentOutOfRangeException(nameof(wave), $"UnExpected Wave. Request Wave : {wave}"),
        };
        // An id of 0 marks an empty column and must not be drawn.
        int[] candidates = [.. new[] { Data.Unit1, Data.Unit2, Data.Unit3, includeSpecialUnit ? Data.SpecialUnit : 0 }.Where(id => id != 0)];
        if (candidates.Length == 0)
            throw new InvalidDataException($"Stage {Data.Id} has no monsters for wave {wave}. Fill Unit1, Unit2 or Unit3.");
        // Draw runs once for each place, so one monster can fill several places.
        return _waves.Make(formationId, bgm, Data.BossEffect, Data.WLvMin, _ => _waves.Draw(candidates));
    }

    private static IEnumerable<AwayData> Bosses(WaveStageData data) =>
        new (int Id, int Level, int Turn)[]
        {
            (data.WBM1Unit, data.WBM1Lv, data.WBM1Turn),
            (data.WBM2Unit, data.WBM2Lv, data.WBM2Turn),
            (data.WBM3Unit, data.WBM3Lv, data.WBM3Turn),
            (data.WBM4Unit, data.WBM4Lv, data.WBM4Turn),
            (data.WBM5Unit, data.WBM5Lv, data.WBM5Turn),
        }.Where(boss => boss.Id != 0).Select(boss => new MonsterAwayData(boss.Id, boss.Level, boss.Turn));
}
