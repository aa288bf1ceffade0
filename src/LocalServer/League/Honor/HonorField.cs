using LocalServer.Campaign;
using LocalServer.Heroes;
using LocalServer.People;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>
/// The made-up players of one season's league, from near the top of the crowd down to those who have only just reached the league.
/// What they win among themselves follows from a seed and the clock.
/// </summary>
internal sealed class HonorField(HonorSeason season)
{
    private const int Size = 150;
    private const int FirstPlace = 40;
    private const int Spacing = 12;
    private const int Attacks = 3;

    /// <summary>So many of the first defend with their best heroes.</summary>
    private const int Proud = 44;

    /// <summary>How many of the nearest in strength a choice falls among.</summary>
    private const int Neighbours = 4;

    private readonly int[] _places = [.. Enumerable.Range(0, Size).Select(index => Choose(season, index)).Union(PlacesOnOffer(season)).Order()];

    /// <summary>A defence of this power brings the whole bonus.</summary>
    public int TopPower => season.Call.People.MadeUp(FirstPlace).Power;

    public bool Has(int place) => Array.BinarySearch(_places, place) >= 0;

    /// <summary>The user id of one whose troop for this has about this power.</summary>
    public long Near(int power, Func<Person, Troop> troopOf, Dice dice, ICollection<long> except)
    {
        IEnumerable<Person> people = _places.Select(season.Call.People.MadeUp).Where(person => !except.Contains(person.UserId));
        return dice.Pick([.. people.OrderBy(person => Math.Abs(troopOf(person).Power - power)).Take(Neighbours)]).UserId;
    }

    /// <summary>The weaker they are, the more of their best heroes they keep for the attacks. So second and third troops find their match, too.</summary>
    public Troop DefenceOf(Person person)
    {
        List<HeroInventoryUnitWithCostume> heroes = [.. season.HeroesOf(person)];
        int index = (Crowd.PlaceOf(person.UserId) - FirstPlace) / Spacing;
        int spared = Math.Max(0, index - Proud) * Math.Max(0, heroes.Count - Roster.DeckSize) / (Size - 1 - Proud);
        return new Troop([.. heroes.Skip(spared).Take(Roster.DeckSize)]);
    }

    /// <summary>The points won and lost by then. The strong win more often, and against better defences.</summary>
    public int GainOf(int place, long time)
    {
        var dice = new SeededDice("honor attacks", season.Number, place);
        double strength = Crowd.AmbitionOf(place, age: 0) / Crowd.AmbitionOf(FirstPlace, age: 0);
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

    /// <summary>Whoever is on a player's list stays in the league, also when an update would have chosen others.</summary>
    private static IEnumerable<int> PlacesOnOffer(HonorSeason season) =>
        season.Book.Entrants.SelectMany(entrant => entrant.Offers ?? []).Where(Crowd.Has).Select(Crowd.PlaceOf);

    /// <summary>Somebody of each stretch of the crowd who has reached the league in time to apply.</summary>
    private static int Choose(HonorSeason season, int index)
    {
        int first = FirstPlace + (index * Spacing), drawn = new SeededDice("honor field", season.Number, index).Below(Spacing);
        int age = season.Call.People.AgeAt(season.TimeOf(HonorPhase.Prepare).Start);
        return Enumerable.Range(drawn, Spacing).Select(step => first + (step % Spacing))
            .FirstOrDefault(place => CampaignProgress.Of(season.Call, place, age).HasOpened(ContentsType.LeagueWar), first + drawn);
    }
}
