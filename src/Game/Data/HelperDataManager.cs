using QvApiModels.Helper;
using HelperApi = QvApiModels.Helper.Helper;

namespace Game.Data;

/// <summary>The helpers who join a troop, and which of them comes along.</summary>
public sealed partial class HelperDataManager : FeatureData
{
    private readonly Dictionary<int, Helper> _helpers = [];
    private readonly NewMarks<Page> _newHelpers = new();

    /// <summary>The screens that mark new helpers.</summary>
    public enum Page
    {
        Heroes,
        UserInfo,
    }

    public IReadOnlyDictionary<int, Helper> Helpers => _helpers;

    /// <summary>Who comes along to the next battle.</summary>
    public Helper? SelectedHelper { get; private set; }

    public int SelectedMetaId => SelectedHelper?.HelperId ?? 0;

    /// <summary>Before the first list of helpers, when the player is known.</summary>
    public void OnInitialize() => _newHelpers.Load($"NewHelperLabel_{Managers.User.UserId}");

    public void SetAllHelperResponse(AllHelperResponse response)
    {
        foreach (var helper in response.Helpers ?? []) SetHelper(helper);
        Managers.Badge.SetData(BadgeDataManager.Category.Helper);
    }

    /// <summary>Takes over what the server says of a helper. Whoever holds the helper sees the change.</summary>
    public void SetHelper(HelperApi source)
    {
        if (!_helpers.TryGetValue(source.HelperId, out var helper)) _helpers[source.HelperId] = helper = new Helper(source.HelperId);
        helper.Update(source.SupplyCounts);
    }

    /// <summary>A helper whom the player got. One who is there already stays as he is.</summary>
    public void AddHelper(int helperId)
    {
        if (ContainsHelper(helperId)) return;
        SetHelper(new HelperApi { HelperId = helperId });
        foreach (var page in Enum.GetValues<Page>()) _newHelpers.Add(page, helperId, true);
        _newHelpers.Save();
        Managers.Badge.SetData(BadgeDataManager.Category.Helper);
        Managers.Badge.SetData(BadgeDataManager.Category.UserInfo);
    }

    public bool ContainsHelper(int helperId) => _helpers.ContainsKey(helperId);

    /// <summary>Whether any of the player's helpers has a place for this boost.</summary>
    public bool CanCarry(int itemId) => _helpers.Values.Any(helper => helper.Boosts.Any(boost => boost.MetaData?.ItemId == itemId));

    public Helper? GetHelper(int helperId) => _helpers.GetValueOrDefault(helperId);

    /// <summary>A helper whom the player does not have leaves the place empty.</summary>
    public void SetSelectedHelper(int helperId) => SelectedHelper = GetHelper(helperId);

    public bool HasNewHelper(Page page) => _newHelpers.HasAny(page);

    public bool ContainsNewHelper(Page page, int helperId) => _newHelpers.Contains(page, helperId);

    public bool IsNewHelper(Page page, int helperId) => _newHelpers.IsLit(page, helperId);

    /// <summary>Returns whether there were any.</summary>
    public bool ClearNewHelper(Page page) => _newHelpers.Clear(page);

    /// <summary>Returns whether the helper was marked.</summary>
    public bool RemoveNewHelper(Page page, int helperId) => _newHelpers.Remove(page, helperId);
}
