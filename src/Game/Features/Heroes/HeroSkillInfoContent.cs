using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvMetaTable.Custom;

namespace Game.Features.Heroes;

/// <summary>All that a hero's skills do, at each of their levels.</summary>
public sealed class HeroSkillInfoContent : ContentBase
{
    public string HeroName { get; private set; } = "";

    /// <summary>In the order of <see cref="SkillPosition"/>; null where the hero has no skill.</summary>
    public List<SkillInfoData?> SkillInfoDatas { get; } = [];

    public void SetData(int unitMetaId, int[] skillLevels)
    {
        var hero = MetaTableManager.UnitCustomRepository.Get(unitMetaId);
        HeroName = LocalText.GetString(hero.Data.StrName);
        SkillInfoDatas.Clear();
        for (var position = SkillPosition.Active; position <= SkillPosition.PassiveAwake; position++)
        {
            bool hasSkill = HeroDataManager.IsCheckSkill(position, (int)hero.Data.BirthGrade) && (position != SkillPosition.PassiveAwake || hero.Data.CanAwaken);
            SkillInfoDatas.Add(hasSkill ? Describe(hero, position, skillLevels.ElementAtOrDefault((int)position)) : null);
        }
    }

    public override Task OnStartContentAsync() =>
        PopupManager.OpenPopupAsync(PopupId.HeroSkillInfo, popup => ((HeroSkillInfoPopup)popup).OnInitialize(this));

    private static SkillInfoData Describe(UnitCustomData hero, SkillPosition position, int level)
    {
        switch (position)
        {
            case SkillPosition.Active:
                // Most heroes do the same whether the player leads them or somebody else.
                bool isOne = hero.Data.ActiveSkill == hero.Data.ActiveDef || hero.Data.ActiveDef == 0;
                return new SkillInfoData(level, "Unit_Skill_Title_Active", Active(hero.GetActiveSkill, isOne ? "Common_Attack_Defense" : "Common_Attack"))
                {
                    Defence = isOne ? null : Active(hero.GetActiveDefSkill, "Common_Defense"),
                };
            case SkillPosition.PassiveAwake:
                return new SkillInfoData(0, "Unit_Skill_Title_Awaken", Passive([hero.AwakenSkill], 1));
            default:
                return new SkillInfoData(level, "Unit_Skill_Title_Passive", Passive(position == SkillPosition.Passive1 ? hero.GetOnePassiveSkill : hero.GetTwoPassiveSkill, level));
        }

        SkillSide Active(IReadOnlyList<ActiveSkillCustomData?> skills, string tab) => skills.ElementAtOrDefault(Math.Max(level, 1) - 1) is { } skill
            ? new SkillSide(
                tab, skill.Data.IconName, skill.Data.StrName, UIUtils.GetPassiveString(skill.Data.StrDesc, skill.Functions),
                [.. skills.Select(static one => Effects(one?.Functions))])
            : new SkillSide(tab, null, null, "", []);

        static SkillSide Passive(IReadOnlyList<PassiveSkillCustomData?> skills, int level) => skills.ElementAtOrDefault(Math.Max(level, 1) - 1) is { } skill
            ? new SkillSide(
                "Common_Passive", skill.Data.IconName, skill.Data.StrName, UIUtils.GetPassiveString(skill.Data.StrDesc, skill.Functions),
                skills.Count > 1 ? [.. skills.Select(static one => Effects(one?.Functions))] : [])
            : new SkillSide("Common_Passive", null, null, "", []);

        static string Effects(SkillFunctionCustomData[]? functions) => UIUtils.GetEffectString(functions ?? []);
    }

    /// <param name="Level">The hero's own; 0 for the skill of the awakened hero, which has none.</param>
    /// <param name="SkillType">The text that says what kind it is.</param>
    /// <param name="Attack">What it does when the player leads the hero.</param>
    public sealed record SkillInfoData(int Level, string SkillType, SkillSide Attack)
    {
        /// <summary>What it does when somebody else does, if that is not the same.</summary>
        public SkillSide? Defence { get; init; }
    }

    /// <param name="Levels">What it does at each level.</param>
    public sealed record SkillSide(string TabName, string? IconName, string? StrName, string Desc, string[] Levels);
}
