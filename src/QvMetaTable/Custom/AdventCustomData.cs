using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A battle of an advent field with its waves, whose monsters have the level of the difficulty.</summary>
public sealed class AdventCustomData(AdventData data, WaveMaker waves)
{
    public AdventData Data { get; } = data;

    /// <summary>The monster that stands for the battle.</summary>
    public int GetMainBossId => RowColumns<AdventData>.TryGet(Data, Data.MainBoss ?? "", out int mainBoss)
        ? mainBoss
        : throw new InvalidDataException($"Can't Found MainBossColumn. MainBoss : {Data.MainBoss}");

    /// <summary>A wave, by number from 1.</summary>
    public WaveData GetWaveData(int wave, int mobLv)
    {
        (int formationId, string? bgm, int[] monsters) = wave switch
        {
            1 => (Data.W1FormationId, Data.BgmW1, new[] { Data.W1M1Unit, Data.W1M2Unit, Data.W1M3Unit, Data.W1M4Unit, Data.W1M5Unit }),
            2 => (Data.W2FormationId, Data.BgmW2, [Data.W2M1Unit, Data.W2M2Unit, Data.W2M3Unit, Data.W2M4Unit, Data.W2M5Unit]),
            3 => (Data.W3FormationId, Data.BgmW3, [Data.W3M1Unit, Data.W3M2Unit, Data.W3M3Unit, Data.W3M4Unit, Data.W3M5Unit]),
            _ => throw new ArgumentOutOfRangeException(nameof(wave), $"UnExpected Wave. Request Wave : {wave}"),
        };
        return waves.Make(formationId, bgm, Data.BossEffect, mobLv, place => monsters[place]);
    }

    public WaveData GetLastWave(int mobLv) => GetWaveData(Data.TotalWave, mobLv);

    /// <summary>The reward for winning at a difficulty.</summary>
    public int GetMainClearRewardId(AdventDifficulty difficulty) => Data.ClearRewardIdAt(difficulty);
}
