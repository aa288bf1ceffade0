/*
 * Shows one player's points, tier and decks, with a bar divided by each deck's share of the total
 * damage. Open reads the content's Data, which must be set before, and leaves the bar to
 * ShowShares.
 */
using System.Globalization;
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent.Rankings;

/// <summary>Somebody's troops, and how much each did to the parade's leader.</summary>
public sealed class AdventUserDeckInfoPopup : Popup<AdventUserDeckInfoContent>
{
    /// <summary>A part of the bar that is this wide has room for its number.</summary>
    private const float LeastWidth = 0.1f;

    [Bind] private Text _txtTitle;
    [Bind] private Image _imgTitleIcon;
    [Bind] private AdventPerson _person;
    [Bind] private Image _imgTier;
    [Bind] private Text _txtPoint;
    [Bind] private Text _txtTotalDamage;

    /// <summary>Parts of one bar, from its beginning, and their shares.</summary>
    [Bind] private Transform[] _fills = [];
    [Bind] private Text[] _percents = [];
    [Bind] private Text _txtOthers;
    [Bind] private AdventUserDeckListItem[] _decks = [];

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (_content.Data is not { } data) return;
        _txtTitle.Value = LocalText.GetStringFormat("Advent_Deck_PopUp_Title", data.StrTitle);
        _imgTitleIcon.Sprite = AtlasService.GetAdventStageIcon(data.AdventMainBossResId);
        _person.Show(data.Player);
        _imgTier.Sprite = AtlasService.GetAdventTier(data.TierType);
        // The rank follows in brackets only if there is one, so an empty text leaves no empty pair
        // behind the points.
        _txtPoint.Value = string.Create(CultureInfo.InvariantCulture, $"{data.Player.Point:n0}{(data.StrRank.Length > 0 ? $" ({data.StrRank})" : "")}");
        _txtTotalDamage.Value = data.Player.TotalDamage.ToString("n0", CultureInfo.InvariantCulture);
        ShowShares(data.DeckDmg, data.Player.TotalDamage);
        Slots.Fill(_decks, data.DeckItemDatas, static (row, deck) => row.UpdateView(deck));
    }

    private void ShowShares(List<long> damages, long total)
    {
        // A total below 1 gives shares of 0 and avoids a division by zero. Decks beyond the number
        // of bar parts are left out.
        float[] shares = [.. damages.Take(_fills.Length).Select(damage => total < 1 ? 0 : (float)damage / total)];
        // Widening small parts can push the sum over 1, so every width is divided by it. Damages
        // of 900, 60 and 40 from 1000 give widths 0.9, 0.1 and 0.1, together 1.1, and are drawn as
        // about 0.818, 0.091 and 0.091. A sum below 1 is not stretched.
        float full = Math.Max(1, shares.Sum(WidthOf)), end = 0;
        for (int i = 0; i < _fills.Length; i++)
        {
            bool isShown = i < shares.Length;
            _fills[i].GameObject.SetActive(isShown);
            if (!isShown) continue;
            _fills[i].AnchorMin = new Vector2(end, 0);
            // Each part starts where the one before it ended; end moves on within this line.
            _fills[i].AnchorMax = new Vector2(end += WidthOf(shares[i]) / full, 1);
            // The label keeps the true share, not the widened one: 60 of 1000 reads 6.0%. It needs
            // a text at the same index as the part.
            _percents[i].Value = Percent(shares[i]);
        }

        // Compared in whole numbers, so rounding of the shares cannot bring up the text for the
        // rest.
        bool hasOthers = total > 0 && damages.Take(_fills.Length).Sum() < total;
        _txtOthers.GameObject.SetActive(hasOthers);
        _txtOthers.Value = LocalText.GetStringFormat("Advent_Deck_Others", Percent(1 - shares.Sum()));

        static float WidthOf(float share) => Math.Max(share, LeastWidth);

        static string Percent(float share) => string.Create(CultureInfo.InvariantCulture, $"{share * 100:F1}%");
    }
}
