using Game.Battle.Units;
using Game.Services;
using QvApiModels.LogMq.Common.ClientLog;

namespace Game.Battle.Flow;

/// <content>What the operators' statistics get to know of a battle, where they ask for it. Nobody waits for an answer.</content>
public partial class IngameStageManager
{
    /// <summary>After what there is a report: each turn or each wave.</summary>
    protected virtual ExtractType ReportedStep => ExtractType.Turn;

    /// <summary>Sends the report of the turn that has ended, in modes where that waits for the server's answer to the mode's own.</summary>
    protected Action? SendTurn { get; set; }

    /// <summary>Sends a report.</summary>
    /// <param name="isClear">How the battle has ended. Null while it goes on.</param>
    protected virtual void SendStatistics(BattleReport report, LogUpdate own, bool? isClear) { }

    /// <summary>The enemies' side.</summary>
    protected LogEnemy GetEnemies(BattleReport report) => new() { Heroes = report.GetTeam(TeamManager.GetUnits(TeamType.Field)) };

    /// <summary>Reports the step that is under way.</summary>
    protected void ReportStatistics(bool? isClear)
    {
        if (Setting.IsOffline || !Game.CDNConfig.InGameLog) return;
        var report = new BattleReport(_log, ReportedStep);
        var own = report.GetOwn(TeamManager.GetUnits(TeamType.Card), Setting.Helper?.HelperId ?? 0);
        own.LogTraceId = Data.GameMode.InGameLogTraceId;
        own.RequestAt = Util.GetCurrentTimeStampMilliseconds();
        SendStatistics(report, own, isClear);
    }

    private void ReportStep(ExtractType step)
    {
        if (step == ReportedStep) ReportStatistics(isClear: null);
    }
}
