using QvMetaTable.Repositories;

namespace QvMetaTable.Custom;

/// <summary>Makes the waves of a stage, with everything that is left to chance in them.</summary>
public sealed class WaveMaker(UnitFormationRepository formations, Random random)
{
    /// <summary>The places that a formation can have.</summary>
    private const int MaxPlaces = 5;

    /// <summary>Makes a wave of as many monsters as the formation has places. They act one after another, in an order that is drawn.</summary>
    public WaveData Make(int formationId, string? bgm, bool hasBossEffect, int level, Func<int, int> selectMonster)
    {
        int count = Math.Min(formations.GetOrThrow(formationId).Count, MaxPlaces);
        int[] turns = [.. Enumerable.Range(1, count)];
        random.Shuffle(turns);
        AwayData[] monsters = [.. turns.Select((turn, place) => new MonsterAwayData(selectMonster(place), level, turn))];
        return new WaveData(formationId, bgm, monsters, hasBossEffect);
    }

    public int Draw(IReadOnlyList<int> monsters) => monsters[random.Next(monsters.Count)];
}
