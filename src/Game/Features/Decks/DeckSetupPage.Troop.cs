using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvApiModels.ContentsUnlock;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using SetupMode = Game.Features.Decks.DeckSetupContent.SetupMode;
using SetupType = Game.Features.Decks.DeckSetupContent.SetupType;

namespace Game.Features.Decks;

/// <content>The own troop, which can be dragged about, and those that fought before.</content>
public sealed partial class DeckSetupPage
{
    [Bind] private DeckHeroListItemLarge[] _listItemLargeHeroes = [];
    [Bind] private Button[] _btnEmptySlots = [];
    [Bind] private GameObject _slotSelectMark;
    [Bind] private UI_DragDropItemController _dragDropItemController;
    [Bind] private Button _btnResetDeck;
    [Bind] private ListView _scrollUsedDeckList;
    [Bind] private Text _txtNoUsedDeckList;
    [Bind] private CountingText _txtPower;

    private readonly long[] _shownHeroes = new long[DeckAdapter.Size];

    private void StartTroop()
    {
        for (int i = 0; i < _listItemLargeHeroes.Length; i++)
        {
            int slot = i;
            _listItemLargeHeroes[i].ClickEvent = _ => OnClick_Slot(slot);
            _listItemLargeHeroes[i].ActionDone = SetEnableButton;
            _btnEmptySlots[i].Clicked += () => TryShowHeroes();
        }

        _btnResetDeck.Clicked += () => _content.ResetSlots();
        _dragDropItemController.ItemOverlapped += (_, over) => MarkSlot(over != null ? over.Index : _content.SelectedSlotIndex);
        _dragDropItemController.ItemDroppedOnItem += (item, other) => _content.SwapSlots(item.Index, other.Index);
        _dragDropItemController.ItemDroppedOnSlot += (item, slot) => _content.SwapSlots(item.Index, slot.Index);
    }

    private void UpdateTroop()
    {
        var heroes = _content.Processor.CurrentDeck.HeroIds;
        for (int i = 0; i < _listItemLargeHeroes.Length; i++) ShowSlot(i, heroes[i]);
        MarkSlot(_content.SelectedSlotIndex);
        int power = _content.Processor.GetCurrentDeckHeroPower();
        _txtPower.Value = power;
        _player.UpdatePower(power);
        _btnResetDeck.LooksEnabled = heroes.Exists(static hero => hero != 0);
    }

    private void ShowSlot(int slot, long heroId)
    {
        var card = _listItemLargeHeroes[slot];
        var hero = DataManager.Hero.GetHeroInventoryUnit(heroId);
        card.GameObject.SetActive(hero != null);
        bool isNew = _shownHeroes[slot] != heroId;
        _shownHeroes[slot] = heroId;
        if (hero == null) return;
        var data = new DeckHeroListItemLarge.DeckHeroListItemLargeData(hero, slot);
        _content.Processor.PerformDeckHeroListItemData(data);
        card.UpdateView(data);
        if (isNew) Bump(card);
    }

    /// <summary>One sees who has just come.</summary>
    private static void Bump(Component card)
    {
        const float Small = 0.8f;
        const float Seconds = 0.2f;
        card.Transform.Scale = new Vector2(Small);
        card.Transform.ScaleTo(1, Seconds).SetEase(Ease.OutBack);
    }

    private void OnClick_Slot(int slot) => DataManager.ContentUnlock.OpenContent(ContentsType.SelectHero, () =>
    {
        if (!TryShowHeroes()) _content.ToggleHero(_content.Processor.CurrentDeck.HeroIds[slot]);
    });

    /// <summary>Whoever reaches for the troop while the helper is in sight wants to see the heroes.</summary>
    private bool TryShowHeroes()
    {
        if (_content.FunctionType != SetupType.HelperSetup) return false;
        _content.SetFunction(SetupType.HeroSetup);
        return true;
    }

    /// <summary>Glows round the place below the finger, or else round the one that the next hero takes.</summary>
    private void MarkSlot(int slot)
    {
        _slotSelectMark.SetActive(slot >= 0);
        if (slot < 0) return;
        _slotSelectMark.SetParent(_btnEmptySlots[slot].GameObject.Parent);
        _slotSelectMark.Transform.LocalPosition = Vector2.Zero;
    }

    private void SetUsedDeckView()
    {
        int count = _content.UsedDeckListItemDatas.Count;
        _txtNoUsedDeckList.GameObject.SetActive(count == 0);
        _txtNoUsedDeckList.Value = LocalText.GetString(_content.Mode >= SetupMode.TopHonorParticipateMode ? "No_Used_Team_Top_Honor" : "No_Used_Team");
        _scrollUsedDeckList.Init<UsedDeckListItem>(count, UpdateUsedDeckScrollItem);
        _scrollUsedDeckList.Refill();
    }

    private void UpdateUsedDeckScrollItem(UsedDeckListItem row, int index)
    {
        var data = _content.UsedDeckListItemDatas[index];
        data.IsSelected = index == _content.SelectedUsedDeckIndex;
        row.UpdateView(data);
        row.ClickEvent = OnClick_UsedDeckListItem;
    }

    private void OnClick_UsedDeckListItem(ListItem.ListItemData data)
    {
        if (data.Index != _content.SelectedUsedDeckIndex) _content.SetSelectedDeck(data.Index);
    }
}
