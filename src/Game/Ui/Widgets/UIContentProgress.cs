/*
 * Draws an icon and a number for a game mode. SetView picks the source by mode: a kind of energy,
 * a currency, or a count of battles asked from the mode's manager. Each of the three setters
 * behind it fills one of the fields _apItemInfo and _currencyId and empties the other, or empties
 * both. While the view is shown it listens to energy and inventory changes, and those fields
 * decide which handler may write the number. Counts of battles follow no event here and change
 * with the next call.
 */
using System.Globalization;
using Game.Data;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>What is left to play a mode with, above its door.</summary>
public sealed class UIContentProgress : ContentViewBase
{
    [Bind] private GameObject _root;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtCount;

    /// <summary>What is shown, when it is a kind of energy: that one grows while the player looks.</summary>
    private ApDataManager.ApItemInfo? _apItemInfo;

    /// <summary>What is shown, when it is a currency: more can be had in whatever opens above the door. 0 for none.</summary>
    private int _currencyId;

    public void SetActive(bool isValue) => _root.SetActive(isValue);

    public void SetView(GameMode mode)
    {
        // A mode without a row leaves the icon and number as they were, even a mode whose count
        // does not come from the row.
        if (MetaTableManager.GameModeRepository.Get(mode) is not { } row) return;
        switch (mode)
        {
            // Must stand before the next case, which lists Sky_Island too. With a use for tickets
            // the guard fails and the row's currency is shown instead.
            case GameMode.Sky_Island when !DataManager.SkyIsland.HasUseForTickets:
                SetViewAp(ApDataManager.DefaultApId);
                break;
            case GameMode.Challenge_Tower or GameMode.Advent or GameMode.GuildRaid or GameMode.Sky_Island or GameMode.TopHonorLeague:
                if (row.CurrencyType == GameModeCurrencyType.Ap) SetViewAp(row.CurrencyId);
                else if (row.CurrencyType == GameModeCurrencyType.Currency) SetViewCurrency(row.CurrencyId);
                break;
            case GameMode.LeagueWar or GameMode.GuildWar or GameMode.TopHonorTournament:
                SetViewCount(mode);
                break;
        }
    }

    /// <summary>Together with the sign that tells how the guild's war stands.</summary>
    public void ShowWar(GameObject sign, Text state)
    {
        var guild = DataManager.Guild;
        bool isShown = guild.IsWarStateLobby();
        // The property pattern also fails on a null response, so without one the guild counts as
        // not at war and only the sign may show.
        bool isAtWar = isShown && guild.WarLobbyResponse is { WarState: WarState.DuringWar };
        sign.SetActive(isShown);
        state.Value = guild.GetStringWarStateLobby();
        SetActive(isAtWar);
        if (isAtWar) SetView(GameMode.GuildWar);
    }

    public void SetViewAp(int apCurrencyId)
    {
        // An id without energy data falls back to the default energy. If that is missing too, the
        // icon and number stay untouched.
        _apItemInfo = DataManager.Ap.GetApItem(apCurrencyId) ?? DataManager.Ap.GetApItem(ApDataManager.DefaultApId);
        // Otherwise the next inventory change would write a currency amount over the energy.
        _currencyId = 0;
        if (_apItemInfo != null) _imgIcon.Sprite = AtlasService.GetCurrencyLargeIcon(_apItemInfo.GetApCurrencyId());
        UpdateApCount();
    }

    public void SetViewCurrency(int currencyId)
    {
        (_apItemInfo, _currencyId) = (null, currencyId);
        _imgIcon.Sprite = AtlasService.GetCurrencyLargeIcon(currencyId);
        UpdateCurrency();
    }

    public void SetViewCount(GameMode mode)
    {
        (_apItemInfo, _currencyId) = (null, 0);
        var (icon, count) = mode switch
        {
            GameMode.LeagueWar => ("battletype_league", DataManager.League.GetLeagueCount()),
            GameMode.TopHonorTournament => ("battletype_tophonor", DataManager.TopHonor.GetTournamentCountLobby()),
            GameMode.GuildWar => ("battletype_war", DataManager.Guild.GetWarCountLobby()),
            _ => default,
        };
        // Any other mode gets a null icon from the default arm. By then both fields are cleared,
        // so the old picture stays and no event changes it.
        if (icon == null) return;
        _imgIcon.Sprite = AtlasService.GetItemLargeIcon(icon);
        _txtCount.Value = count;
    }

    public void UpdateApCount()
    {
        if (_apItemInfo != null) _txtCount.Value = _apItemInfo.GetApCountString();
    }

    protected override void OnShown()
    {
        DataManager.Ap.ApCountChanged += UpdateApCount;
        DataManager.Inventory.ChangedInventory += UpdateCurrency;
    }

    protected override void OnHidden()
    {
        DataManager.Inventory.ChangedInventory -= UpdateCurrency;
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= UpdateApCount;
    }

    private void UpdateCurrency()
    {
        // Inventory changes arrive for energy and battle counts as well; 0 keeps them from
        // overwriting those.
        if (_currencyId != 0) _txtCount.Value = DataManager.Inventory.GetCurrencyAmount(_currencyId).ToString(CultureInfo.InvariantCulture);
    }
}
