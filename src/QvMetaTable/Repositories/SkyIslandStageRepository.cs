/*
 * Reads sky_island_stage_data and keys the stages by Id; the island of a stage is found through
 * SkyIslandRepository.GetByStageId.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The stages of the sky islands.</summary>
public sealed class SkyIslandStageRepository : QvDictRepository<SkyIslandStageData, int>
{
    public override string TableFileName => "sky_island_stage_data";

    protected override int KeySelector(SkyIslandStageData row) => row.Id;
}
