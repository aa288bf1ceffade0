using LocalServer.People;
using QvMetaTable.Defines;
using static LocalServer.League.Honor.HonorBook;

namespace LocalServer.League.Honor;

/// <summary>The league of a season: everybody attacks the others' defences, each hero once, and all points follow from those bouts.</summary>
internal sealed class HonorLeague(HonorSeason season)
{
    private const int AttacksOnEachEntrant = 3;
    private const int MostRealOffers = 2;

    /// <summary>Of the player's power. Those for the second and third troop are on the list too, for each hero attacks only once.</summary>
    private static readonly double[] OfferedShares = [1.05, 0.85, 0.7, 0.5, 0.3];

    private readonly HonorField _field = new(season);

    /// <summary>As of its first use in the call.</summary>
    public Ranking Ranking => field ??= new Ranking(
        season.Call,
        EntriesOf(hasFought: true),
        place => _field.Has(place) ? PointsOf(Crowd.IdOf(place)) : 0,
        idle: EntriesOf(hasFought: false));

    /// <summary>Once the league is over, all that was planned has happened.</summary>
    private long Time => season.Phase > HonorPhase.League ? long.MaxValue : season.Call.NowMs;

    public Entrant? Find(long userId) => season.Book.Entrants.Find(entrant => entrant.UserId == userId);

    /// <summary>Attacks and defences. The defender hears of a bout only when it is decided.</summary>
    public IEnumerable<Bout> BoutsOf(long userId) => season.Book.Bouts.Where(bout =>
        (bout.AttackerId == userId || (bout.DefenderId == userId && !MayStillBeWon(bout))) && (bout.At <= Time || !Crowd.Has(bout.AttackerId)));

    public IEnumerable<Bout> AttacksOf(long userId) => season.Book.Bouts.Where(bout => bout.AttackerId == userId);

    /// <summary>Only the latest attack can; one that was left is lost.</summary>
    public bool MayStillBeWon(Bout bout) => bout.IsWon == null && season.Phase == HonorPhase.League && bout == AttacksOf(bout.AttackerId).Last();

    public List<long> UsedHeroesOf(long userId) => [.. AttacksOf(userId).SelectMany(bout => bout.HeroIds)];

    public long PointsOf(long userId) => season.Constant(ConstantKeys.TopHonorStartPoint)
        + (Crowd.Has(userId) ? _field.GainOf(Crowd.PlaceOf(userId), Time) : 0)
        + BoutsOf(userId).Sum(bout => GainOf(userId, bout));

    public int GainOf(long userId, Bout bout)
    {
        bool isWon = bout.IsWon == true;
        if (bout.AttackerId == userId) return isWon ? bout.Worth : -season.Constant(ConstantKeys.TopHonorLosePoint);
        return season.Constant(ConstantKeys.TopHonorDefencePoint) * (isWon ? -1 : 1);
    }

    public Troop DefenceOf(Person person) => Find(person.UserId) is { } real ? Troop.Of(person, real.Defence.HeroIds!) : _field.DefenceOf(person);

    /// <summary>
    /// Opponents whom the player has not attacked and who are not on their list now, the strongest first. Real ones take the places that are
    /// nearest to them in power.
    /// </summary>
    public List<long> DrawOffers(Player player)
    {
        Call call = season.Call;
        int power = BestOf(Population.Of(player)).Power;
        HashSet<long> taken = [player.Id, .. AttacksOf(player.Id).Select(bout => bout.DefenderId), .. Find(player.Id)?.Offers ?? []];
        IEnumerable<long> rivals = season.Book.Entrants.Select(entrant => entrant.UserId).Where(userId => !call.People.IsErased(userId));
        List<long> offers = [.. call.Dice.Shuffled(rivals.Except(taken)).Take(MostRealOffers)];
        List<double> shares = [.. OfferedShares];
        foreach (long real in offers) shares.Remove(shares.MinBy(share => Math.Abs((share * power) - PowerOf(real))));
        foreach (double share in shares) offers.Add(_field.Near((int)(share * power), DefenceOf, call.Dice, [.. taken, .. offers]));
        return [.. offers.OrderByDescending(PowerOf)];

        int PowerOf(long userId) => DefenceOf(call.People.Get(userId)).Power;
    }

    public Bout Attack(long attackerId, Troop troop, long defenderId, long time)
    {
        int defence = DefenceOf(season.Call.People.Get(defenderId)).Power;
        var bout = new Bout
        {
            AttackerId = attackerId,
            DefenderId = defenderId,
            HeroIds = troop.SlotIds,
            AttackPower = troop.Power,
            DefencePower = defence,
            Worth = _field.WorthOf((double)defence / _field.TopPower),
            At = time,
        };
        season.Book.Bouts.Add(bout);
        return bout;
    }

    /// <summary>They choose by a player's best troop, so a weak defence does not bring weak attackers.</summary>
    public void PlanMadeUpAttacks()
    {
        Population people = season.Call.People;
        (long start, long end) = season.TimeOf(HonorPhase.League);
        foreach (Entrant entrant in season.Book.Entrants)
        {
            var dice = new SeededDice("honor defence", season.Number, entrant.UserId);
            int power = BestOf(people.Get(entrant.UserId)).Power;
            List<long> attackers = [];
            while (attackers.Count < AttacksOnEachEntrant) attackers.Add(_field.Near((int)(power * dice.Between(0.8, 1.15)), BestOf, dice, attackers));
            foreach (long attacker in attackers)
            {
                Bout bout = Attack(attacker, BestOf(people.Get(attacker)), entrant.UserId, start + dice.Below(end - start));
                bout.IsWon = bout.AttackPower > bout.DefencePower * dice.Between(0.85, 1.25);
            }
        }
    }

    private Troop BestOf(Person person) => season.TroopsOf(person)[0];

    private IEnumerable<(long UserId, long Points)> EntriesOf(bool hasFought) =>
        from entrant in season.Book.Entrants
        where BoutsOf(entrant.UserId).Any() == hasFought
        select (entrant.UserId, PointsOf(entrant.UserId));
}
