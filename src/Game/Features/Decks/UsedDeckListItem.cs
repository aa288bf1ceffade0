using Game.Ui.Rows;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Decks;

/// <summary>A troop that fought before.</summary>
public sealed class UsedDeckListItem : ListItem<UsedDeckListItem.UsedDeckListItemData>
{
    [Bind] private GameObject[] _heroes = [];
    [Bind] private Image[] _imgUnitIcons = [];
    [Bind] private Image[] _imgUnitFrames = [];
    [Bind] private Image[] _imgUnitAttributes = [];
    [Bind] private GameObject _goSelectedMark;
    [Bind] private Text _txtDeckName;

    protected override void Show(UsedDeckListItemData data)
    {
        for (int i = 0; i < _heroes.Length; i++) SetUnitView(i, data.Heroes.ElementAtOrDefault(i));
        _txtDeckName.Value = data.DeckName;
        _goSelectedMark.SetActive(data.IsSelected);
    }

    private void SetUnitView(int place, HeroInventoryUnitWithCostume? hero)
    {
        var unit = hero == null ? null : MetaTableManager.UnitRepository.Get(hero.UnitMetaId);
        _heroes[place].SetActive(unit != null);
        if (unit == null) return;
        _imgUnitIcons[place].Sprite = AtlasService.GetUnitUsedDeckIcon(unit.ResourceId, ResourceType.Illust, hero!.CostumeMetaId);
        _imgUnitFrames[place].Sprite = AtlasService.GetUnitFrameDeckList(unit.ColorType);
        ShowColorSymbol(_imgUnitAttributes[place], unit.ColorType);
    }

    /// <param name="heroes">By place, null for an empty one.</param>
    public sealed class UsedDeckListItemData(IReadOnlyList<HeroInventoryUnitWithCostume?> heroes, string deckName) : ListItemData
    {
        public IReadOnlyList<HeroInventoryUnitWithCostume?> Heroes => heroes;

        public string DeckName => deckName;

        public bool IsSelected { get; set; }
    }
}
