/*
 * Reports the course of a battle through three kinds of call: prepare sends the opening log and
 * the stage id, wave sends a progress log and an enemy log, and result sends those two again with
 * whether the stage was cleared. Campaign, sky island and challenge tower have a trio each, alike
 * in parameters but bound to separate endpoints. Nothing is kept between the calls, so the caller
 * brings the logs every time.
 */
using QvApiModels.Endpoints;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvSdk.Generated;

public sealed partial class Campaign
{
    public Task<bool> ClientCampaignPrepareAsync(LogInit? logInit, int stageId) =>
        client.SendAsync(CampaignApi.ClientCampaignPrepare, new() { LogInit = logInit, StageId = stageId });

    /// <summary>
    /// Has no stage id parameter, unlike the prepare call; the two logs are the whole body.
    /// </summary>
    public Task<bool> ClientCampaignWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientCampaignWave, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientCampaignResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientCampaignResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientSkyIslandPrepareAsync(LogInit? logInit, int stageId) =>
        client.SendAsync(CampaignApi.ClientSkyIslandPrepare, new() { LogInit = logInit, StageId = stageId });

    public Task<bool> ClientSkyIslandWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientSkyIslandWave, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientSkyIslandResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientSkyIslandResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });

    /// <summary>
    /// The signature equals that of the campaign and sky island calls, so the compiler will not
    /// notice if a caller picks the wrong trio.
    /// </summary>
    public Task<bool> ClientChallengeTowerPrepareAsync(LogInit? logInit, int stageId) =>
        client.SendAsync(CampaignApi.ClientChallengeTowerPrepare, new() { LogInit = logInit, StageId = stageId });

    public Task<bool> ClientChallengeTowerWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientChallengeTowerWave, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientChallengeTowerResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(CampaignApi.ClientChallengeTowerResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });
}
