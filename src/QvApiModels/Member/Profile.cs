using QvApiModels.Achievement;
using QvApiModels.Hero;

namespace QvApiModels.Member;

/// <summary>All that the profile page shows of a player.</summary>
public sealed class Profile : DefaultProfile<Insignia>
{
    public Profile()
    {
    }

    public Profile(DefaultProfile<Insignia>? source)
        : base(source)
    {
    }

    public List<BattlePowerTopHero>? BattlePowerTopHeroes { get; set; }

    /// <summary>The player's counters, by their type.</summary>
    public Dictionary<string, UserLog>? TypeToUserLog { get; set; }
}
