/*
 * Picks the heroes out of all figures by their path, sorts them once and lets the list fill a
 * HeroCard for each index. The sort is stable, so heroes with equal stars keep the order of the
 * figure list.
 */
using System.Text.RegularExpressions;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>The cards of all heroes, the rarest first.</summary>
public sealed partial class HeroCardPage : Component
{
    [Bind] private ListView _cards;

    protected override void OnStarted()
    {
        CastMember[] heroes = [.. CastMember.All().Where(static member => Hero().IsMatch(member.Path)).OrderByDescending(static hero => hero.Stars)];
        _cards.Init<HeroCard>(heroes.Length, (card, index) => card.Show(heroes[index]));
        _cards.Refill();
    }

    /// <summary>
    /// Takes codes u000 to u099 only, and only paths with "_sd_normal_" further on.
    /// </summary>
    [GeneratedRegex(@"/u0\d\d_.*_sd_normal_")]
    private static partial Regex Hero();
}
