using QvMetaTable.Defines;

namespace Game.Platform;

/// <summary>What the platform asks of the rest of the game.</summary>
public interface IPlatformHost
{
    /// <summary>Whether this build is for the store that shows our own prices.</summary>
    bool IsOneStore { get; }

    /// <summary>Whether this build is for the store whose prices come from nowhere but itself.</summary>
    bool IsHuawei { get; }

    /// <summary>The game server that the application configuration has chosen.</summary>
    string ServerName { get; }

    bool IsDevServer { get; }

    bool IsReviewServer { get; }

    /// <summary>Whether prices are asked for one by one, and not all at the start.</summary>
    bool ImportsPricesIndividually { get; }

    bool HasAdverts { get; }

    /// <summary>0 before the login.</summary>
    long UserId { get; }

    LocalizeType Language { get; }

    /// <summary>The date by the server's clock.</summary>
    DateTime Today { get; }

    /// <summary>The products that this store sells for money, in the order of the shop.</summary>
    IEnumerable<string> ProductIds { get; }

    /// <summary>The platform's achievement for a mission of an event, if there is one.</summary>
    string? AchievementOf(int missionId);

    /// <summary>Whether a user id that belongs to a server of that name is good on the present one too.</summary>
    bool IsSameServer(string name);

    /// <summary>Whether the application configuration has an entry for a country.</summary>
    bool KnowsNation(string nation);

    void ShowMessage(string message);

    /// <summary>For what cannot be taken back.</summary>
    /// <param name="deed">What the key says that does it.</param>
    void AskBeforeLoss(string question, string deed, Action done);

    void ShowToast(string message);

    /// <summary>Opens a page in the browser, or a letter in the mail program.</summary>
    void OpenUrl(string url);

    /// <summary>The player signs out. Those who chat see them go.</summary>
    void LeaveChat(Action done);

    /// <summary>Back to the title.</summary>
    void Restart();
}
