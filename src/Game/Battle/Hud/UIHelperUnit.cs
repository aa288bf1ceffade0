using System.Numerics;
using Game.Data;
using QvEngine;

namespace Game.Battle.Hud;

/// <summary>The view of the helper: his gauge, and a button for each of his boosts. This one shows nothing.</summary>
public class UIHelperUnit : Component
{
    public virtual void Initialize(HelperDataManager.Helper helper) { }

    /// <summary>Fills the gauge to a share of what a block costs.</summary>
    public virtual void UpdateProgressbarValue(float pct) { }

    public virtual void UpdateBoostCount(int slot, int count) { }

    /// <summary>Lets the player choose whom the boost is for.</summary>
    public virtual void OnClickBoost(int slot) { }

    /// <summary>Says how full the gauge is.</summary>
    public virtual void ShowBonusGauge(float gauge, int needed) { }

    /// <summary>The back key ends the choice of a target, if one is open.</summary>
    /// <returns>Whether there was one.</returns>
    public virtual bool OnClick_Escape() => false;

    /// <summary>Where the helper's blocks begin their flight.</summary>
    public virtual Vector2 GetPositionOfMaking() => Transform.Position;
}
