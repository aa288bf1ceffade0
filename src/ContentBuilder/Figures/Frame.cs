namespace ContentBuilder.Figures;

internal enum Frame { Regular, Stout, Tall, Small }
