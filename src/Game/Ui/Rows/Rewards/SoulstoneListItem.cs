using QvApiModels.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rewards;

/// <summary>A hero's soul stones.</summary>
public sealed class SoulstoneListItem : HeroFaceListItem
{
    /// <summary>Tells the stones from the hero, who looks out of both frames.</summary>
    [Bind] private Image _imgStone;
    [Bind] private Text _txtCount;
    [Bind] private GameObject? _goSelectIcon;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not SoulstoneListItemData data) return;
        _txtCount.Value = data.Amount > 0 ? UIUtils.ToMonetary(data.Amount) : "";
        UpdateSelected();
        var hero = data.ItemData == null ? null : MetaTableManager.UnitRepository.Get(data.HeroId);
        if (hero != null) ShowFace(hero, AtlasService.GetSoulStoneFrame(hero.ColorType));
        else ShowNobody();
        _imgStone.Sprite = AtlasService.GetSoulStone(hero?.ColorType ?? default);
    }

    /// <summary>Shows whether its record is chosen now.</summary>
    public void UpdateSelected()
    {
        if (_goSelectIcon != null) _goSelectIcon.SetActive(Data is SoulstoneListItemData { IsSelected: true });
    }

    public void ShowCountText(bool isShown) => _txtCount.GameObject.SetActive(isShown);

    public sealed class SoulstoneListItemData(int index, int itemId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : ItemListItem.ItemListItemData(index, RewardListItem.RewardType.SoulStone, itemId, amount, reasonType, reasonId)
    {
        public int HeroId { get; } = MetaTableManager.UnitRepository.GetBySoulStoneId(itemId)?.Id ?? 0;

        public bool IsSelected { get; set; }
    }
}
