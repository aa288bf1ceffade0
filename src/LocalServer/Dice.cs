namespace LocalServer;

/// <summary>A source of chance: <see cref="Call.Dice"/> for what a player wins, <see cref="SeededDice"/> for what is made up.</summary>
internal abstract class Dice
{
    /// <summary>From 0 to just below 1.</summary>
    public double Fraction() => (Next() >> 11) * (1.0 / (1L << 53));

    /// <summary>From 0 to <paramref name="limit"/> - 1, each as likely as the others.</summary>
    public long Below(long limit)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(limit, 1);
        ulong even = ulong.MaxValue - (ulong.MaxValue % (ulong)limit);
        ulong drawn = Next();
        while (drawn >= even) drawn = Next();
        return (long)(drawn % (ulong)limit);
    }

    public int Below(int limit) => (int)Below((long)limit);

    /// <summary>Both ends may come.</summary>
    public int Between(int least, int most) => least + Below(most - least + 1);

    public double Between(double least, double most) => least + (Fraction() * (most - least));

    public bool Happens(double chance) => Fraction() < chance;

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Below(choices.Count)];

    /// <summary>One of the choices, each as often as its share of all weights.</summary>
    public T Pick<T>(IReadOnlyList<T> choices, Func<T, long> weight)
    {
        long left = Below(choices.Sum(weight));
        return choices.First(choice => (left -= weight(choice)) < 0);
    }

    /// <summary>So many of the choices by weight, none twice; fewer where there are not enough.</summary>
    public List<T> PickDifferent<T>(IEnumerable<T> choices, int count, Func<T, long> weight)
    {
        List<T> left = [.. choices.Where(choice => weight(choice) > 0)], picked = [];
        while (picked.Count < count && left.Count > 0)
        {
            picked.Add(Pick(left, weight));
            left.Remove(picked[^1]);
        }

        return picked;
    }

    public List<T> Shuffled<T>(IEnumerable<T> things)
    {
        List<T> list = [.. things];
        for (int i = list.Count - 1; i > 0; i--)
        {
            int other = Below(i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }

        return list;
    }

    protected abstract ulong Next();
}
