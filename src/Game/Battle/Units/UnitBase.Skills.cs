using System.Diagnostics.CodeAnalysis;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Control;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <content>The skills that the unit uses by itself or by the player's hand.</content>
public abstract partial class UnitBase
{
    public ActiveSkillContainer? ActiveSkill { get; protected set; }

    public List<PassiveSkillContainer> PassiveSkills { get; } = new(3);

    public virtual bool HasSkill(ActiveSkillType skillType, [NotNullWhen(true)] out ActiveSkillContainer? container)
    {
        container = skillType == ActiveSkillType.Mana ? ActiveSkill : null;
        return container != null;
    }

    /// <param name="toastMsg">Whether the player must be told that the board has no room for the skill.</param>
    public bool CanUse(ActiveSkillType skillType, [NotNullWhen(true)] out ActiveSkillContainer? container, out bool toastMsg)
    {
        toastMsg = false;
        if (!HasSkill(skillType, out container) || IsHpZero || IsHeldBack(skillType))
        {
            container = null;
            return false;
        }

        if (container.Data.Data.Category != ActiveSkillCategory.Puzzle || container.Functions.Length == 0) return true;
        var blockType = IngameUtil.FromColorTypeToBlockType(ColorType);
        toastMsg = !Array.TrueForAll(container.Functions, function => Battle.CanUsePuzzleSkill(function.Data.FunctionType, blockType));
        return !toastMsg;
    }

    public PassiveSkillContainer? GetPassiveSkill(PassiveSkillType skillType) => PassiveSkills.Find(skill => skill.Type == skillType);

    /// <summary>Asks the battle to let the unit use its skill, as a tap on it does.</summary>
    public void UseSkill(ActiveSkillType skillType) => Battle.EventManager.FireEvent(HudEvents.UseSkill, UId, (long)skillType);

    private bool IsHeldBack(ActiveSkillType skillType) => skillType == ActiveSkillType.Normal
        ? HasFunction<IFunctionLimitUseAttack>()
        : !IsFullMp || HasFunction<IFunctionLimitUseSkill>();
}
