using QvApiModels.Hero;

namespace QvApiModels.Common;

public sealed class ValidateHeroResponse
{
    public List<HeroInventoryUnit>? heroes;
}
