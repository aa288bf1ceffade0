using LocalServer.Battles;
using LocalServer.Heroes;
using LocalServer.League.Tournaments;
using LocalServer.People;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>A season of the top honor with all that the clock has brought: applications, a league, and a tournament of its best sixteen.</summary>
internal sealed class HonorSeason
{
    private readonly HonorSchedule _schedule;

    private HonorSeason(Call call, HonorSchedule schedule, int number)
    {
        (Call, _schedule, Number, Book) = (call, schedule, number, call.World<HonorBook>(number));
        Book.Bans ??= DrawBans();
        while (Phase < HonorPhase.Over && call.NowMs >= Current.End) BeginNextPhase();
    }

    public Call Call { get; }

    public int Number { get; }

    public HonorBook Book { get; }

    public HonorPhase Phase => Book.Phase;

    public List<int> Bans => Book.Bans!;

    public HonorLeague League => field ??= new HonorLeague(this);

    /// <summary>Without seats until the betting begins.</summary>
    public Tournament Tournament => field ??= new Tournament(this);

    public Period Current => TimeOf(Phase);

    public TopHonorState State => Phase switch
    {
        HonorPhase.Prepare => TopHonorState.Prepare,
        HonorPhase.League => TopHonorState.League,
        _ => TopHonorState.Betting + (Phase - HonorPhase.Betting),
    };

    /// <summary>The last minutes of a phase are for battles under way to end.</summary>
    public bool IsTooLateToBegin => Call.NowMs >= Current.End - (Constant(ConstantKeys.TopHonerBattleTimeOver) * Calendar.Minute);

    public static HonorSeason Now(Call call)
    {
        var schedule = new HonorSchedule(call);
        return new HonorSeason(call, schedule, schedule.SeasonAt(call.NowMs));
    }

    /// <summary>An earlier season, played to its end.</summary>
    public HonorSeason Past(int number) => new(Call, _schedule, number);

    public Period TimeOf(HonorPhase phase) =>
        new(_schedule.StartOf(Number, phase < HonorPhase.Over ? phase : HonorPhase.Prepare), _schedule.StartOf(Number, phase + 1));

    public int Constant(string key) => Call.Tables.ConstantRepository.GetInt(key);

    /// <summary>Somebody's heroes without the banned ones, the strongest first.</summary>
    public IEnumerable<HeroInventoryUnitWithCostume> HeroesOf(Person person) =>
        person.Heroes.Where(hero => !Bans.Contains(hero.UnitMetaId)).OrderByDescending(hero => hero.BattlePower);

    /// <summary>The same in troops of five. Only a first troop can be smaller.</summary>
    public List<Troop> TroopsOf(Person person) =>
    [
        .. HeroesOf(person).Chunk(Roster.DeckSize)
            .Where((heroes, index) => index == 0 || heroes.Length == Roster.DeckSize).Select(heroes => new Troop([.. heroes])),
    ];

    /// <summary>Checks a deck that the calling player sent. It may have empty positions, but no banned hero.</summary>
    public Troop Admit(Battle battle, Deck? deck, List<int>? unitIds)
    {
        Troop troop = Troop.Of(Population.Of(Call.Player), battle.SaveDeck(LineupOf(deck), unitIds).HeroIds!);
        Refusal.If(troop.Heroes.Count == 0, QvErrorCode.ECL_LEAGUE_TOP_HONOR_GET_HERO_FAIL, "The deck is empty.");
        Refusal.If(troop.Heroes.Exists(IsBanned), QvErrorCode.ECL_LEAGUE_TOP_HONOR_CAN_NOT_USE_BAN_HERO);
        return troop;

        bool IsBanned(HeroInventoryUnitWithCostume hero) => Bans.Contains(hero.UnitMetaId);
    }

    public static Lineup? LineupOf(Deck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds, HelperId: 0);

    private List<int> DrawBans()
    {
        IEnumerable<int> notable = Call.Tables.UnitRepository.GetValues()
            .Where(unit => unit.BirthGrade >= BirthGrade.Star4 && (unit.SoulStoneId != 0 || unit.LegendPieceId != 0)).Select(unit => unit.Id);
        return [.. new SeededDice("honor bans", Number).Shuffled(notable).Take(Constant(ConstantKeys.TopHonorBanCount)).Order()];
    }

    private void BeginNextPhase()
    {
        if (Phase >= HonorPhase.Last16) Tournament.EndRound();
        Book.Phase++;
        if (Phase == HonorPhase.League) League.PlanMadeUpAttacks();
        if (Phase == HonorPhase.Betting) Tournament.Draw(League.Ranking);
        if (Phase == HonorPhase.Last16) Tournament.FixDefences();
        if (Phase is >= HonorPhase.Last16 and <= HonorPhase.Final) Tournament.PlanMadeUpAttacks();
    }
}
