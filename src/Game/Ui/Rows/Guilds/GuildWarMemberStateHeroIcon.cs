using QvApiModels.Guild.War;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Guilds;

/// <summary>A defender, and how much is left of them.</summary>
public sealed class GuildWarMemberStateHeroIcon : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Image _imgFrame;
    [Bind] private ProgressBar _hp;
    [Bind] private Graphic[] _uiEffects = [];

    /// <summary>Nobody leaves the place empty.</summary>
    public void UpdateView(HeroIconData? data)
    {
        GameObject.SetActive(data != null);
        if (data == null) return;
        _imgIcon.Sprite = AtlasService.GetUnitUsedDeckIcon(data.ResourceId, ResourceType.Illust, data.UnitCostumeMetaId);
        _imgFrame.Sprite = AtlasService.GetUnitFrameDeckList(data.ColorType);
        _hp.Jump(data.HpShare);
        UIUtils.SetUIEffectModeInGroup(_uiEffects, data.Hero.CurrentHp < 1 ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    public sealed class HeroIconData
    {
        public HeroIconData(WarMemberStateUnit hero)
        {
            Hero = hero;
            UnitCostumeMetaId = hero.CostumeMetaId;
            if (MetaTableManager.UnitRepository.Get(hero.UnitMetaId) is not { } row) return;
            (ResourceId, ColorType) = (row.ResourceId, row.ColorType);
            if (UnitCostumeMetaId < 1) UnitCostumeMetaId = hero.IsAwaken ? row.AwakenCostumeId : row.NormalCostumeId;
        }

        public WarMemberStateUnit Hero { get; }

        /// <summary>The part of their health that is left.</summary>
        public float HpShare => Hero.MaxHp < 1 ? 0 : (float)Hero.CurrentHp / Hero.MaxHp;

        public int ResourceId { get; }

        public ColorType ColorType { get; }

        public int UnitCostumeMetaId { get; }
    }
}
