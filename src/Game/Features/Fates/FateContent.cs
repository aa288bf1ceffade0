using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Fates;

namespace Game.Features.Fates;

/// <summary>Heroes who belong together make everybody stronger, step by step.</summary>
public sealed class FateContent : ContentBase
{
    private FatePage? _view;

    public List<FateListItem.ItemData> ItemDatas { get; private set; } = [];

    /// <summary>How many fates give something already.</summary>
    public int ActivateCount => ItemDatas.Count(static fate => fate.ProgressCount > 0);

    /// <summary>Fetches first how far the player's heroes have come.</summary>
    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Hero.GetFateList() is not { } answer || IsGone) return;
        DataManager.Hero.SetFateResponse(answer);
        OnStartContent();
    }

    /// <summary>Opens with what is known.</summary>
    public override void OnStartContent()
    {
        SetData();
        PageManager.OpenPage(PageId.Fate, page =>
        {
            _view = (FatePage)page;
            _view.OnInitialize(this);
        });
    }

    public void OnDetailPage(int fateId)
    {
        var detail = OfScene<FateDetailContent>();
        detail.SetData(fateId, UpdateView);
        detail.OnStartContent();
    }

    private void UpdateView()
    {
        if (IsGone) return;
        SetData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>Where a present waits comes first, then what has begun.</summary>
    private void SetData() => ItemDatas =
    [
        .. DataManager.Hero.FateInfos.Select(static (state, i) => MetaTableManager.FateRepository.Get(state.Id) is { } fate ? new FateListItem.ItemData(fate, state, i) : null)
            .OfType<FateListItem.ItemData>()
            .OrderByDescending(static fate => fate.IsRedDot).ThenByDescending(static fate => fate.ProgressCount > 0),
    ];
}
