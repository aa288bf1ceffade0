using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Custom;

namespace Game.Ui.Tooltips;

/// <summary>One condition of a stage: its sign, its name and what it does.</summary>
public sealed class StageEffectTooltipSlot : ContentViewBase
{
    [Bind] private Image _icon;
    [Bind] private Text _name;
    [Bind] private Text _desc;

    public void Set(int stageEffectId)
    {
        if (MetaTableManager.StageEffectRepository.Get(stageEffectId) is not { } effect) return;
        var skill = MetaTableManager.PassiveSkillCustomRepository.Get(effect.PassiveSkillId);
        _icon.Sprite = AtlasService.GetUISkillIcon(skill.Data.IconName);
        _name.Value = LocalText.GetString(skill.Data.StrName);
        _desc.Value = FunctionDescFormat.GetPassiveString(skill.Data.StrDesc, skill.Functions, MetaTableManager.StringCustomRepository);
    }
}
