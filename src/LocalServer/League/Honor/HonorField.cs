using LocalServer.People;
using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>
/// The made-up players of one season's league, from near the top of the crowd down to beginners, so that every troop finds its match.
/// What they win among themselves follows from a seed and the clock.
/// </summary>
internal sealed class HonorField(HonorSeason season)
{
    private const int Size = 150;
    private const int FirstPlace = 40;
    private const int Spacing = 12;
    private const int Attacks = 3;

    /// <summary>How many of the nearest in strength a choice falls among.</summary>
    private const int Neighbours = 4;

    private readonly int[] _places =
        [.. Enumerable.Range(0, Size).Select(index => FirstPlace + (index * Spacing) + new SeededDice("honor field", season.Number, index).Below(Spacing))];

    /// <summary>A defence of this power brings the whole bonus.</summary>
    public int TopPower => season.Call.People.MadeUp(FirstPlace).Power;

    public bool Has(int place) => Array.BinarySearch(_places, place) >= 0;

    /// <summary>The user id of one of about this power.</summary>
    public long Near(int power, Dice dice, ICollection<long> except)
    {
        int wanted = season.Call.People.PlaceNear(power);
        return dice.Pick([.. _places.OrderBy(place => Math.Abs(place - wanted)).Select(Crowd.IdOf).Where(id => !except.Contains(id)).Take(Neighbours)]);
    }

    /// <summary>The points won and lost by then. The strong win more often, and against better defences.</summary>
    public int GainOf(int place, long time)
    {
        var dice = new SeededDice("honor attacks", season.Number, place);
        double strength = Crowd.ProgressOf(place, age: 0) / Crowd.ProgressOf(FirstPlace, age: 0);
        (long start, long end) = season.TimeOf(HonorPhase.League);
        int gain = 0;
        for (int attack = 0; attack < Attacks; attack++)
        {
            int points = dice.Happens(0.35 + (0.55 * strength)) ? WorthOf(strength * dice.Between(0.6, 1)) : -season.Constant(ConstantKeys.TopHonorLosePoint);
            if (start + dice.Below(end - start) <= time) gain += points;
        }

        return gain;
    }

    /// <summary>The points for beating a defence with this share of <see cref="TopPower"/>.</summary>
    public int WorthOf(double strength) =>
        season.Constant(ConstantKeys.TopHonorWinPoint) + (int)(season.Constant(ConstantKeys.TopHonorWinBonusPoint) * Math.Min(1, strength));
}
