using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using QvCore.Logics;

namespace Game.Features.Heroes;

/// <content>The hero's skills, and the lessons for all of them together. The server decides which skill learns.</content>
public sealed partial class HeroDetailContent
{
    private HeroSkillInfoContent _heroSkillInfo = null!;

    /// <summary>In the order of <see cref="SkillPosition"/>; null where the hero has no skill.</summary>
    public List<SkillData?> SkillDatas { get; } = [];

    public bool IsReinforceSkillMaxLv => Row.SkillLv >= MaxSkillLv;

    private int MaxSkillLv => HeroDataManager.GetHeroGrowTypeMaxLv(Row.Grade, HeroDataManager.GetSkillUpType(Unit.ClassType));

    /// <summary>How high a single skill may be after so many more lessons.</summary>
    public int GetHeroGradeSkillUpMaxLv(int plus) => Logics.GetSkillLevelCap(Unit.BirthGrade, Row.SkillLv + plus);

    /// <summary>
    /// Name of a skill, with what the hero still needs to learn it, and in one line what it does at its present level: what the hero says to it
    /// stands in the popup.
    /// </summary>
    public UIDescriptionTooltip.DescriptionTooltipData? GetSkillDescriptionData(int index)
    {
        if (SkillDatas[index] is not { } skill) return null;
        int level = Math.Max(skill.Level, 1);
        var functions = index switch
        {
            (int)SkillPosition.Active => Skills.GetActiveSkillByLevel(level)?.Functions,
            (int)SkillPosition.PassiveAwake => Skills.AwakenSkill?.Functions,
            _ => Skills.GetPassiveSkillByLevel(index - 1, level)?.Functions,
        };
        string name = Skills.GetSkillInfoData(index, level).Name;
        if (skill.IsLock)
            name = index == (int)SkillPosition.PassiveAwake
                ? LocalText.GetStringFormat("HeroInfo_Skill_Awaken", name)
                : LocalText.GetStringFormat("HeroInfo_Skill_Level", name, index == (int)SkillPosition.Passive1 ? Unit.GetPassive1Lv : Unit.GetPassive2Lv);
        else if (IsWaiting(skill))
            name = LocalText.GetStringFormat("HeroInfo_Skill_Waits", name);
        return new(name, UIUtils.GetEffectString(functions ?? []));
    }

    /// <summary>
    /// What the next lessons cost, each together with those before it: as many as the player can pay for, and the first in any case.
    /// </summary>
    public List<HeroDetailReinforceSkill.ReinforceSkillData> GetReinforceSkillItemInfo()
    {
        var steps = new List<HeroDetailReinforceSkill.ReinforceSkillData>();
        for (int total = Row.SkillLv + 1; total <= MaxSkillLv; total++)
        {
            if (Logics.Growth.GetSkillUpPrice(Tables, Unit, CurHeroData!.SkillLevels, total - Row.SkillLv) is not { } price) break;
            bool canPay = HeroDataManager.CanPay(price);
            if (canPay || steps.Count == 0) steps.Add(new HeroDetailReinforceSkill.ReinforceSkillData(total, [.. price.Select(ToCost)]));
            if (!canPay) break;
        }

        return steps;
    }

    public async Task OpenSkillInfoPopup()
    {
        _heroSkillInfo.SetData(Unit.Id, CurHeroData!.SkillLevels);
        await _heroSkillInfo.OnStartContentAsync();
    }

    /// <summary>Whether a skill is as high as it may be until the others have followed, and goes on then.</summary>
    private bool IsWaiting(SkillData skill)
    {
        int cap = GetHeroGradeSkillUpMaxLv(1);
        return skill.Level >= cap && cap < Logics.GetSkillLevelCap(Unit.BirthGrade, MaxSkillLv);
    }

    private bool IsCheckSkill(SkillPosition position) => HeroDataManager.IsCheckSkill(position, Row.Grade);

    private void SetSkillData()
    {
        int[] levels = CurHeroData!.SkillLevels;
        SkillDatas.Clear();
        SkillDatas.Add(Skill(SkillPosition.Active, Skills.GetActiveSkillByLevel(LevelAt(0))?.Data.IconName, 0));
        SkillDatas.Add(Skill(SkillPosition.Passive1, Skills.GetPassiveSkillByLevel(0, LevelAt(1))?.Data.IconName, Unit.GetPassive1Lv));
        SkillDatas.Add(Skill(SkillPosition.Passive2, Skills.GetPassiveSkillByLevel(1, LevelAt(2))?.Data.IconName, Unit.GetPassive2Lv));
        SkillDatas.Add(Unit.CanAwaken && IsCheckSkill(SkillPosition.PassiveAwake) ? new SkillData(Skills.AwakenSkill?.Data.IconName, 0, 0, !Row.IsAwaken) : null);

        int LevelAt(int index) => levels.ElementAtOrDefault(index);

        SkillData? Skill(SkillPosition position, string? icon, int unlockLevel) => IsCheckSkill(position) && LevelAt((int)position) > 0
            ? new SkillData(icon, LevelAt((int)position), GetHeroGradeSkillUpMaxLv(0), HeroLevel < unlockLevel)
            : null;
    }

    /// <param name="iconName">The skill's sign.</param>
    /// <param name="level">0 for the skill of the awakened hero, which has none.</param>
    /// <param name="maxLevel">How far it can rise until all others have caught up.</param>
    /// <param name="isLock">The hero has not learnt it yet.</param>
    public sealed class SkillData(string? iconName, int level, int maxLevel, bool isLock)
    {
        public string? IconName { get; } = iconName;

        public int Level { get; } = level;

        public int MaxLevel { get; } = maxLevel;

        public bool IsLock { get; } = isLock;

        /// <summary>What the chosen lessons might make of it.</summary>
        public int NewLevel { get; set; } = level;

        public int NewMaxLevel { get; set; } = maxLevel;

        public bool IsLevelUp => NewLevel > Level;

        public bool IsMaxLevelUp => NewMaxLevel > MaxLevel;
    }
}
