using QvApiModels.Achievement;
using QvApiModels.Hero;

namespace QvApiModels.Member;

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
    public Dictionary<string, UserLog>? TypeToUserLog { get; set; }
}
