using System.Collections;

namespace Game.Battle.Effects;

/// <content>Whose turn it is, how fast it goes, and what is left.</content>
public partial class BattleShow
{
    /// <summary>The battle begins or goes on, at the pace that the player has chosen.</summary>
    public virtual void ApplySpeed() { }

    /// <summary>A guide with pictures that the player can look up. Empty for a stage that has none.</summary>
    public virtual void SetImageGuide(string? key) { }

    /// <summary>Opens the guide of a stage by itself the first time, and ends when the player has closed it.</summary>
    public virtual IEnumerator ShowImageGuideIfNeeded(string? key)
    {
        yield break;
    }

    /// <summary>The same at a parade, where each season has its own first time.</summary>
    public virtual IEnumerator ShowGuideOnceInSeason(string? key)
    {
        yield break;
    }

    /// <summary>Whether the foes are about to strike.</summary>
    public virtual void DimOnEnemyTurn(bool isDimmed) { }

    public virtual void ShowLeftTurn(int turn) { }

    /// <param name="isCounted">Whether the clock is to be seen, or only its last seconds.</param>
    public virtual void ShowLeftTime(float seconds, bool isCounted) { }

    public virtual void HideLimits() { }
}
