using Game.Battle.Hud;
using Game.Battle.Units;

namespace Game.Battle.Effects;

/// <content>The choice of whom a skill or a boost is for.</content>
public partial class BattleShow
{
    /// <summary>Marks units that can be chosen, and covers all the rest.</summary>
    /// <param name="choice">What a mark answers, but for its unit.</param>
    public virtual void OfferTargets(IReadOnlyList<UnitBase> units, SelectTargetContainer choice, Action<SelectTargetContainer> chosen) { }

    public virtual void CloseTargets() { }

    /// <summary>The player wants to know who this is. The battle does not wait for it.</summary>
    public virtual void ShowUnit(UnitBase unit) { }
}
