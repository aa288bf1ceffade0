using LocalServer.Heroes;
using QvApiModels.Hero;
using QvApiModels.Member;

namespace LocalServer.People;

/// <summary>A player as others see them, real or made up. Only to be read.</summary>
internal sealed class Person
{
    public required long UserId { get; init; }

    public required Account Account { get; init; }

    /// <summary>At least five. The slot ids of a made-up player's heroes stay the same as they grow.</summary>
    public required IReadOnlyList<HeroInventoryUnitWithCostume> Heroes { get; init; }

    /// <summary>The rows of fate_lv_data whose buffs the heroes enjoy.</summary>
    public required IReadOnlyList<int> FateLevels { get; init; }

    public required IReadOnlyList<int> Helpers { get; init; }

    /// <summary>How far a made-up player has come, from 0 (just begun) to 1 (all done); 0 for real ones, whose progress is stored.</summary>
    public double Progress { get; init; }

    /// <summary>The same for the campaign.</summary>
    public double Road { get; init; }

    public bool IsMadeUp => Crowd.Has(UserId);

    public string Nickname => Account.Nickname;

    public int Level => Account.Level;

    /// <summary>The five strongest heroes, the strongest first.</summary>
    public IReadOnlyList<HeroInventoryUnitWithCostume> Best => field ??= HeroRules.Best(Heroes);

    public int Power => Best.Sum(hero => hero.BattlePower);

    public DefaultInsignia Insignia => new()
    {
        ThumbnailMetaId = Account.ThumbnailId,
        FrameMetaId = Account.FrameId,
        TitleMetaId = Account.TitleId,
        FlagMetaId = Account.FlagId,
    };

    public List<BattlePowerTopHero> TopHeroes =>
        [.. Best.Select(hero => new BattlePowerTopHero { UnitMetaId = hero.UnitMetaId, CostumeMetaId = hero.CostumeMetaId, BattlePower = hero.BattlePower })];

    public User ToUser(long now) => new()
    {
        UserId = UserId,
        Nickname = Account.Nickname,
        ThumbnailMetaId = Account.ThumbnailId,
        Level = Account.Level,
        Exp = Account.Exp,
        State = Account.State,
        CurrentTime = now,
        LastLoginAt = Account.LastLoginAt,
        LastLogoutAt = Account.LastLogoutAt,
        DelExpireAt = Account.DeleteAt,
        CreatedAt = Account.CreatedAt,
    };
}
