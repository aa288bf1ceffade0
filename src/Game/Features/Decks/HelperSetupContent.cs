using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Helpers;
using QvMetaTable.Defines;
using SortType = Game.Data.SortDropdownDataManager.HelperSortType;

namespace Game.Features.Decks;

/// <summary>Who comes along: the choice reaches the troop only when the player confirms it.</summary>
public sealed class HelperSetupContent : ContentBase
{
    private DeckSetupContent _deckSetupContent = null!;
    private HelperSetupPage? _view;

    /// <summary>The choice so far; 0 for nobody.</summary>
    public int SelectedHelperId { get; private set; }

    /// <summary>Whether the troop would have another helper, or none any more.</summary>
    public bool HasChanged => SelectedHelperId != _deckSetupContent.Processor.CurrentDeck.HelperId;

    /// <summary>All helpers of the player, in the order in which they are shown.</summary>
    public List<HelperSetupListItem.ItemData> HelperItemDatas { get; private set; } = [];

    public HelperSetupListItem.ItemData? SelectedItem => HelperItemDatas.Find(helper => helper.HelperListItemData.HelperId == SelectedHelperId);

    private static bool IsLesson => GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);

    public void OnInitialize(DeckSetupContent deckSetupContent) => _deckSetupContent = deckSetupContent;

    public override void OnStartContent()
    {
        SelectedHelperId = IsLesson ? 0 : _deckSetupContent.Processor.CurrentDeck.HelperId;
        PerformHelperData();
        PageManager.OpenPage(PageId.HelperSetup, page =>
        {
            _view = (HelperSetupPage)page;
            _view.OnInitialize(this);
        });
    }

    public override void OnEndContent()
    {
        if (_view != null && _view.IsOpened) _view.Close();
    }

    /// <summary>The one who is chosen already stays at home again.</summary>
    public void ToggleHelper(int helperId) => SelectedHelperId = SelectedHelperId == helperId ? 0 : helperId;

    public void UpdateCurrentDeckHelper() => _deckSetupContent.SetSelectedHelper(SelectedHelperId);

    /// <summary>Somebody has rested enough.</summary>
    public void PerformHelperData() =>
        HelperItemDatas = [.. DataManager.Helper.Helpers.Values.Select(static (helper, index) => new HelperSetupListItem.ItemData(index, helper))];

    public void UpdateHelperSort(int index, bool isDescending)
    {
        if (IsLesson)
        {
            HelperItemDatas = [.. HelperItemDatas.OrderBy(static helper => helper.HelperListItemData.HelperId)];
            return;
        }

        var (choices, page) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId());
        choices.SetDeckHelperSortType(page, (SortType)index, true);
        choices.SetDeckHelperDescending(page, isDescending, true);
        var sorted = isDescending ? HelperItemDatas.OrderByDescending(GradeOf) : HelperItemDatas.OrderBy(GradeOf);
        HelperItemDatas = [.. sorted.ThenByDescending(static helper => helper.HelperListItemData.HelperId)];

        static BirthGrade GradeOf(HelperSetupListItem.ItemData helper) => helper.HelperListItemData.Grade;
    }
}
