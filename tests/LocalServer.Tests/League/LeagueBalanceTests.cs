using LocalServer.League.Tiers;

namespace LocalServer.Tests.League;

/// <summary>Whom the league lets fight whom, over simulated seasons. ./bench league shows the same with real battles.</summary>
public sealed class LeagueBalanceTests
{
    private const int Seasons = 36;

    /// <summary>How fast the odds fall with the opponent's power, as real battles show it: a tenth more or less decides nearly everything.</summary>
    private const double Steepness = 22;

    /// <summary>
    /// With the share of their own power against which they win every second battle. The first two differ only in their power: that of somebody who
    /// has just reached the league, and that of the best in its first weeks. The others are better or worse than they look.
    /// </summary>
    private static readonly (int Power, double EvenAt)[] Players = [(5000, 0.9), (12_000, 0.9), (7000, 0.8), (7000, 1.04)];

    [Fact]
    public async Task Everybody_wins_about_half_of_the_matches_and_the_strong_still_rise_higher()
    {
        await using TestServer server = await TestServer.Start(LeagueSteps.Monday);
        var rivals = new List<Rival>();
        foreach (var (power, evenAt) in Players)
        {
            rivals.Add(new Rival(await server.NewContender(), evenAt, new SeededDice("league", power)));
            rivals[^1].Player.TrainTo(power);
        }

        for (int day = 0; day < Seasons * 7; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
        {
            foreach (Rival rival in rivals) rival.Player.Arrange(rival.SpendDay);
        }

        List<double> standings = rivals.ConvertAll(rival => rival.Player.Look(inside => Contender.Today(inside).Career.Seasons.Sum(season => (double)season.Key * season.Value) / Seasons));
        string seen = string.Join("; ", rivals.Select((rival, index) => $"{rival.WonPercent:0} of 100, {standings[index]:0.0}"));
        Assert.True(rivals.TrueForAll(rival => rival.WonPercent is >= 45 and <= 65), seen);
        Assert.True(standings[0] + 0.1 < standings[1], seen);
    }

    /// <summary>Fights every day's free matches.</summary>
    private sealed record Rival(TestPlayer Player, double EvenAt, SeededDice Dice)
    {
        private int _won;
        private int _fought;

        public double WonPercent => 100.0 * _won / _fought;

        public void SpendDay(Player player)
        {
            Contender contender = Contender.Today(player);
            for (int match = 0; match < 5 && !contender.Career.IsPromoted; match++) Fight(contender);
        }

        private void Fight(Contender contender)
        {
            LeagueMatch match = contender.NextMatch();
            contender.Career.HasFought = true;
            double strength = match.Heroes.Sum(hero => hero.BattlePower) / (double)contender.Player.Heroes.Power;
            bool isWon = Dice.Happens(1 / (1 + Math.Exp(Steepness * (strength - EvenAt))));
            contender.Conclude(match, isWon);
            _fought++;
            if (isWon) _won++;
        }
    }
}
