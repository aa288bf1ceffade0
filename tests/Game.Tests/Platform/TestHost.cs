using Game.Platform;
using QvMetaTable.Defines;

namespace Game.Tests.Platform;

/// <summary>The rest of the game, as far as the platform sees it. It notes what it was asked to show.</summary>
internal sealed class TestHost : IPlatformHost
{
    public List<string> Shown { get; } = [];

    public int Restarts { get; private set; }

    public bool IsOneStore { get; set; }

    public bool IsHuawei { get; set; }

    public string ServerName { get; set; } = "home";

    public bool IsDevServer { get; set; }

    public bool IsReviewServer => false;

    public bool ImportsPricesIndividually { get; set; }

    public bool HasAdverts { get; set; } = true;

    public long UserId => 7;

    public LocalizeType Language { get; set; } = LocalizeType.ENG;

    public DateTime Today => new(2027, 3, 10, 0, 0, 0, DateTimeKind.Utc);

    public IEnumerable<string> ProductIds { get; set; } = [];

    /// <summary>What the player answers to the next question.</summary>
    public bool SaysYes { get; set; }

    public string? AchievementOf(int missionId) => missionId == 1 ? "" : $"achievement_{missionId}";

    public bool IsSameServer(string name) => name == ServerName;

    public bool KnowsNation(string nation) => nation is "KR" or "JP" or "US";

    public void ShowMessage(string message) => Shown.Add(message);

    public void AskBeforeLoss(string question, string deed, Action done)
    {
        Shown.Add(question);
        if (SaysYes) done();
    }

    public void ShowToast(string message) => Shown.Add(message);

    public void OpenUrl(string url) => Shown.Add(url);

    public void LeaveChat(Action done) => done();

    public void Restart() => Restarts++;
}
