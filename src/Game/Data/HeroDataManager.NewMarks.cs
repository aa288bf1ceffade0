using Game.Services;

namespace Game.Data;

/// <content>Heroes and costumes that the player got and has not looked at yet.</content>
public sealed partial class HeroDataManager
{
    private readonly NewMarks<Page> _newHeroes = new();
    private List<int> _newCostumes = [];

    /// <summary>The screens that mark new heroes.</summary>
    public enum Page
    {
        Heroes,
        FleaMarketCustomerCollect,
        UserInfo,
        FateDetail,
    }

    public bool HasNewBadgeHeroCostume => _newCostumes.Count > 0;

    private static string NewCostumeKey => $"NewHeroCostumeLabel_{Managers.User.UserId}";

    public bool HasNewBadgeHero(Page page) => _newHeroes.HasAny(page);

    public bool ContainsNewBadgeHero(Page page, int unitMetaId) => _newHeroes.Contains(page, unitMetaId);

    public bool IsNewBadgeHero(Page page, int unitMetaId) => _newHeroes.IsLit(page, unitMetaId);

    /// <summary>Returns whether there were any.</summary>
    public bool ClearNewBadgeHero(Page page) => _newHeroes.Clear(page);

    /// <summary>Returns whether the hero was marked.</summary>
    public bool RemoveNewBadgeHero(Page page, int unitMetaId) => _newHeroes.Remove(page, unitMetaId);

    public bool ContainsNewBadgeHeroCostume(int metaId) => _newCostumes.Contains(metaId);

    public void AddNewBadgeHeroCostume(int metaId)
    {
        if (!_newCostumes.Contains(metaId)) _newCostumes.Add(metaId);
    }

    /// <summary>Returns whether there were any.</summary>
    public bool ClearNewBadgeHeroCostume()
    {
        if (_newCostumes.Count == 0) return false;
        _newCostumes.Clear();
        SaveNewBadgeHeroCostume();
        return true;
    }

    private void LoadNewBadgeHeroCostume() => _newCostumes = [.. StoredRecords.ReadList<int>(NewCostumeKey).Distinct()];

    private void SaveNewBadgeHeroCostume() => StoredRecords.WriteList(NewCostumeKey, _newCostumes);

    /// <summary>Only some heroes are customers of the flea market, which then expects them.</summary>
    private void MarkNewHero(int unitMetaId, bool isNew)
    {
        bool isCustomer = Tables.FleaMarketCustomerRepository.GetReferenceHeroIds().Contains(unitMetaId);
        foreach (var page in Enum.GetValues<Page>())
            if (page != Page.FleaMarketCustomerCollect || isCustomer) _newHeroes.Add(page, unitMetaId, isNew);
        if (isCustomer) Managers.FleaMarket.SetCustomerData(unitMetaId);
        _newHeroes.Save();
    }
}
