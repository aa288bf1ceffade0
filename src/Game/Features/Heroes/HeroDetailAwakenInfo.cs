using Game.Services.Texts;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Custom;

namespace Game.Features.Heroes;

/// <summary>The skill that only an awakened hero has.</summary>
public sealed class HeroDetailAwakenInfo : ContentViewBase
{
    [Bind] private Image _imgSkill;
    [Bind] private Text _txtSkillName;
    [Bind] private Text _txtSkillDesc;

    public void SetData(PassiveSkillCustomData? skill)
    {
        _imgSkill.Sprite = AtlasService.GetUISkillIcon(skill?.Data.IconName);
        _txtSkillName.Value = LocalText.GetString(skill?.Data.StrName);
        _txtSkillDesc.Value = skill == null ? "" : UIUtils.GetPassiveString(skill.Data.StrDesc, skill.Functions);
    }
}
