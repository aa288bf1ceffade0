using System.Collections;
using System.Numerics;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>
/// The view of a unit: a card below the board, a figure above it. This one shows nothing. The battle tells it what has happened, after it has
/// happened; a view never changes a unit.
/// </summary>
public partial class UIUnitBase : Component
{
    public int CostumeMetaId { get; set; }

    /// <summary>Whether the death of the unit has been shown.</summary>
    public bool IsDead { get; protected set; }

    public virtual Vector2 CenterPos => Transform.Position;

    public virtual Vector2 BottomPos => Transform.Position;

    /// <summary>Where blows and flying effects arrive.</summary>
    public virtual Vector2 InBoundPos => CenterPos;

    /// <summary>Where the counter of a passive skill stands.</summary>
    public virtual Vector2 StackPos => Transform.Position;

    /// <summary>Where the bars are.</summary>
    public virtual Vector2 GaugePos => Transform.Position;

    /// <summary>Where the numbers of blows and cures begin to rise.</summary>
    public virtual Vector2 NumberPos => CenterPos;

    /// <summary>How large effects are on the unit.</summary>
    public virtual float FxScale => 1;

    /// <summary>As large as the unit, and in front of it: here stays what lasts. Null when there is nobody to see.</summary>
    public virtual Transform? Body => null;

    /// <summary>The unit has become another one.</summary>
    public virtual void ChangeMetaId(int metaId) { }

    public virtual void ChangeColor(ColorType toColor) { }

    /// <summary>Draws the unit in another shape, or in its own again.</summary>
    public virtual void ChangeShape(ShapeLook? look) { }

    /// <summary>Whether the unit can be seen whole after <see cref="Spawn"/>.</summary>
    public virtual bool HasCome => true;

    /// <summary>The unit comes onto the field with its wave.</summary>
    public virtual IEnumerator Spawn()
    {
        yield break;
    }

    /// <summary>Sets the bar at once.</summary>
    public virtual void InitHp(long curHp, long maxHp) { }

    /// <summary>Moves the bar to what the unit has now.</summary>
    public virtual void SetHp(long curHp, long maxHp, long curSp, long maxSp) { }

    public virtual void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp) { }

    /// <summary>Sets the bar at once.</summary>
    public virtual void InitMp(float pct) { }

    /// <summary>Moves the bar to a share of the full one.</summary>
    public virtual void SetMp(float pct) { }

    public virtual void AddMp(float pct) { }

    /// <summary>The shield on the health bar.</summary>
    public virtual void SetSp(float curHpPct, long curSp, long maxSp) { }

    public virtual void AddSp(long addedSp, long curSp, long maxSp) { }

    public virtual void RemoveSp() { }

    /// <summary>The unit has got something good.</summary>
    public virtual void Positive() { }

    /// <summary>The unit has been hurt.</summary>
    public virtual void Negative() { }

    /// <summary>Moves the bar to the health with which the unit gets up.</summary>
    public virtual void SetToHp(long addedHp, long curHp, long maxHp) { }

    /// <summary>Brings the unit back. Views add how it looks.</summary>
    public virtual void Revive(long addedHp, long curHp, long maxHp, long curMp, long maxMp)
    {
        IsDead = false;
        SetToHp(addedHp, curHp, maxHp);
        SetMp(maxMp > 0 ? (float)curMp / maxMp : 0);
    }

    /// <summary>Lets the unit fall. Views add how it looks.</summary>
    public virtual IEnumerator Dead(UnitBase unit)
    {
        IsDead = true;
        yield break;
    }

    /// <summary>Fades the bars of the unit.</summary>
    public virtual void FadeGaugeAlpha(float alpha, float seconds) { }

    /// <summary>Whether the unit could use its skill now.</summary>
    public virtual void PossibleUseSkill(bool active) { }

    /// <summary>The icon of a status effect, and a notice.</summary>
    public virtual void ShowStatusEffect(int id, int turn) { }

    /// <summary>The turns that the status effect has left.</summary>
    public virtual void UpdateStatusEffect(int id, int turn) { }

    /// <summary>A number stands over the unit for so long: what else there is to read comes after it.</summary>
    public virtual void HoldNotices(float seconds) { }

    /// <summary>A notice that the status effect acts now.</summary>
    public virtual void ShowStatusEffectInfo(int id) { }

    public virtual void RemoveStatusEffect(int id, UnitBase unit) { }

    /// <summary>The turns until a fallen unit gets up by itself.</summary>
    public virtual void SoulConnectedDieStateUpdate(int turnLeftRevive) { }

    public virtual void GrayScaleMana(bool on) { }

    /// <summary>The chain of a unit that cannot act.</summary>
    public virtual void ShowChain(bool on) { }

    /// <summary>The counter of a passive skill. 0 hides it.</summary>
    /// <param name="fx">The layout of the counter.</param>
    public virtual void ShowStack(string fx, int stack) { }

    /// <summary>The turns until an enemy attacks.</summary>
    public virtual void SetLeftTurn(int turn) { }

    /// <summary>The unit uses a skill: its movement, and each effect with its hits.</summary>
    public virtual IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
    {
        yield break;
    }

    /// <summary>A passive skill acts: its effect with its hits, and what they led to.</summary>
    public virtual IEnumerator InvokeFunction(SkillFunctionCustomData function, IReadOnlyList<HitInfo> hits)
    {
        yield break;
    }

    /// <summary>The unit has risen by a level.</summary>
    public virtual IEnumerator PlayLevelUpFx()
    {
        yield break;
    }

    /// <summary>The unit has become the next monster of its row.</summary>
    public virtual IEnumerator PlayGradeUpFx()
    {
        yield break;
    }

    /// <summary>Takes away what the view has placed outside itself, before it goes.</summary>
    public virtual void Clear() { }
}
